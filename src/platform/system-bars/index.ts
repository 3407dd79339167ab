import { StatusBar } from 'react-native';
import { nativeModule } from '../native';

interface NavigationBar {
  show(): void;
  hide(): void;
}
const navigationBar = () => nativeModule<NavigationBar>('NavigationBar');

/** The status bar, and on Android the navigation bar. A browser page has neither. */
export const systemBars = {
  setStatusBarHidden: (hidden: boolean) => StatusBar.setHidden(hidden),
  setNavigationBarHidden: (hidden: boolean) => (hidden ? navigationBar()?.hide() : navigationBar()?.show()),
};
