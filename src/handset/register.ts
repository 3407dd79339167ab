import { AppRegistry, type ComponentProvider } from 'react-native';
import { App } from './App';
import { ContainerBackground } from './roots/ContainerBackground';
import { KsIconNative } from './roots/KsIconNative';
import { KsLottieNative } from './roots/KsLottieNative';
import './screens/register';
import { startApplication } from './start/start-application';

/** Every tree that the host may create, by the name under which it asks for it. */
const roots: Record<string, ComponentProvider> = {
  App: () => App,
  RNContainerBackground: () => ContainerBackground,
  KsIconNative: () => KsIconNative,
  KsLottieNative: () => KsLottieNative,
};

for (const [name, provide] of Object.entries(roots)) {
  AppRegistry.registerComponent(name, () => {
    startApplication(); // the trees share one store, whichever comes first
    return provide();
  });
}
