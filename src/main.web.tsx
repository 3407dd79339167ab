import './platform/orientation/register.web'; // before anything asks for the window's size
import './register';
import { AppRegistry } from 'react-native';
import { followFocus } from './platform/focus/browser/reveal';
import { freeFingers } from './platform/host/browser/finger-rules';
import { scrollPages } from './platform/host/browser/page-scrolling';
import { followPresses } from './platform/host/browser/presses';
import { offerRowButtons } from './platform/host/browser/row-buttons';
import { followReleases } from './platform/new-release';

followReleases();
followFocus();
followPresses();
offerRowButtons();
scrollPages();
freeFingers();
// A cast display opens the same page, and shows nothing but what it's sent.
if (new URLSearchParams(location.search).has('display')) {
  void import('./platform/player/cast/display').then(({ showDisplay }) => showDisplay());
} else AppRegistry.runApplication('App', { rootTag: document.getElementById('root') });
