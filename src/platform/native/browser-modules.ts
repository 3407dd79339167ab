import { focusableGroupManager } from '../focus/browser/views/FocusableGroup';
import { browserItems } from '../storage/browser-items';
import type { NativeModules } from './contract';

// The preference store of the device: text by suite and key.
const preferenceName = (suite: string, key: string) => `preference/${suite.trim()}/${key}`;
const getPreference = async (suite: string, key: string) => browserItems().getItem(preferenceName(suite, key)) ?? '';
const setPreference = async (suite: string, key: string, value: string) =>
  browserItems().setItem(preferenceName(suite, key), value);
const removePreference = async (suite: string, key: string) => browserItems().removeItem(preferenceName(suite, key));

const preferences = () => ({
  getSharedPreferences: getPreference,
  setSharedPreferences: setPreference,
  removeSharedPreferences: removePreference,
  getUserDefaultsForSuite: getPreference,
  setUserDefaultsForSuite: setPreference,
  removeUserDefaultsForSuite: removePreference,
  getUserDefaults: (key: string) => getPreference('', key),
  setUserDefaults: (key: string, value: string) => setPreference('', key, value),
  removeUserDefaults: (key: string) => removePreference('', key),
});

// Browsers have no advertising identifier, which counts as limited tracking ("1").
const tracking = () => ({
  requestPermission: async () => '1',
  getADIDOrIDFA: async () => '',
});

const startupTime = () => ({
  markFirstScreenRender: async () => performance.now(),
  getTimeToSplashMs: async () => {
    const [paint] = performance.getEntriesByType('paint');
    return Math.round(paint?.startTime ?? performance.now());
  },
});

// No film plays before the page: whoever waits for its end goes on at once.
const splashVideo = () => ({
  getSplashState: async () => ({ status: 'dismissed' as const }),
  configureSplashVideo: async () => null,
});

/** The browser's forms of the small native modules that every edition has; made when they're first asked for. */
export const browserModules: { [Name in keyof NativeModules]?: () => NativeModules[Name] } = {
  KsNativeUtilsModule: preferences,
  ATTrackingModule: tracking,
  StartupTimeModule: startupTime,
  SplashVideoModule: splashVideo,
  // Here a view stands for its own number.
  RNFocusableWrapperViewManager: focusableGroupManager as never,
};
