import { registerScreens } from '../../application';

registerScreens({
  Settings: () => import('./ProfileSettings').then((file) => file.ProfileSettings),
  Help: () => import('./Help').then((file) => file.Help),
  WebView: () => import('./WebViewPage').then((file) => file.WebViewPage),
});
