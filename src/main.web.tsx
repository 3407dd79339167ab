import './platform/crypto/register';
import './handset/register';
import { AppRegistry } from 'react-native';

AppRegistry.runApplication('App', { rootTag: document.getElementById('root') });
