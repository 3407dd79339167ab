import { AppRegistry } from 'react-native';
import { App } from './handset';

AppRegistry.registerComponent('App', () => App);
AppRegistry.runApplication('App', { rootTag: document.getElementById('root') });
