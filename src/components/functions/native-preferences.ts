import { device } from '../../platform/device';
import { requireNativeModule } from '../../platform/native';

/** The device's own preference stores: shared preferences by name on Android, user defaults by suite elsewhere. */
const native = () => requireNativeModule('KsNativeUtilsModule');
const isAndroid = () => device.system === 'android';

/** A blank suite means the standard user defaults. */
export const getPreference = async (suite: string, key: string) => {
  if (isAndroid()) return native().getSharedPreferences(suite, key);
  return suite.trim() ? native().getUserDefaultsForSuite(suite, key) : native().getUserDefaults(key);
};
export const setPreference = async (suite: string, key: string, value: string) => {
  if (isAndroid()) return native().setSharedPreferences(suite, key, value);
  return suite.trim() ? native().setUserDefaultsForSuite(suite, key, value) : native().setUserDefaults(key, value);
};
export const removePreference = async (suite: string, key: string) => {
  if (isAndroid()) return native().removeSharedPreferences(suite, key);
  return suite.trim() ? native().removeUserDefaultsForSuite(suite, key) : native().removeUserDefaults(key);
};

// Only Android divides its default preferences by suite.
export const getDefaultPreference = (suite = '', key: string) => getPreference(isAndroid() ? suite : '', key);
export const setDefaultPreference = (suite = '', key: string, value: string) =>
  setPreference(isAndroid() ? suite : '', key, value);
export const removeDefaultPreference = (suite = '', key: string) => removePreference(isAndroid() ? suite : '', key);
