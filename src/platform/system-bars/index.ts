import { StatusBar } from 'react-native';
import { nativeModule } from '../native';

const navigationBar = () => nativeModule('NavigationBar');

/** The status bar, and on Android the navigation bar. A browser page has neither. */
export const systemBars = {
  setStatusBarHidden: (hidden: boolean) => StatusBar.setHidden(hidden),
  setNavigationBarHidden: (hidden: boolean) => (hidden ? navigationBar()?.hide() : navigationBar()?.show()),
};
