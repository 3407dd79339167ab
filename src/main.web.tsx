import { AppRegistry } from 'react-native';
import { App } from './handset';

const address = new URLSearchParams(location.search);
if (__DEV__ && address.has('gallery')) {
  void import('./handset/gallery').then(({ runGallery }) => runGallery(address));
} else {
  AppRegistry.registerComponent('App', () => App);
  AppRegistry.runApplication('App', { rootTag: document.getElementById('root') });
}
