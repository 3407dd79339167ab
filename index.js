import { AppRegistry } from 'react-native';
import { App } from './src/handset';

AppRegistry.registerComponent('App', () => App);
