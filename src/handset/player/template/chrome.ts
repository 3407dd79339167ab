import { setFullScreen } from '../../../platform/full-screen';
import { systemBars } from '../../../platform/system-bars';
import { setShowAppBottomTabs, setShowAppHeader, store } from '../../../store';

/** A browser's own bars go with full screen. */
export const setSystemBarsHidden = (isHidden: boolean): void => {
  setFullScreen(isHidden);
  systemBars.setNavigationBarHidden(isHidden);
  systemBars.setStatusBarHidden(isHidden);
};

/** The application's own header and tabs. */
export const setAppBarsHidden = (isHidden: boolean): void => {
  store.dispatch(setShowAppHeader(!isHidden));
  store.dispatch(setShowAppBottomTabs(!isHidden));
};

/** Header, tabs and the system's bars: all that stands around an embedded player, and would cover it in full screen. */
export const setChromeHidden = (isHidden: boolean): void => {
  setAppBarsHidden(isHidden);
  setSystemBarsHidden(isHidden);
};
