import { AppRegistry, type ComponentProvider } from 'react-native';
import { App } from './App';
import { hostedRoots } from './roots/hosted-roots';
import './screens/system/register';
import { startApplication } from './start/start-application';

/** Every tree that the host may create, by the name under which it asks for it. */
const roots: Record<string, ComponentProvider> = { App: () => App, ...hostedRoots };

for (const [name, provide] of Object.entries(roots)) {
  AppRegistry.registerComponent(name, () => {
    startApplication(); // the trees share one store, whichever comes first
    return provide();
  });
}
