import { storage } from '../../platform/storage';

const LAST_SHOWN_KEY = 'LAST_APP_UPDATE_ALERT_SHOWN_TIME';

/** The default also stands in for what can't be read. */
export const getItem = async (key: string, defaultValue: string): Promise<string> => {
  try {
    return (await storage.getItem(key)) ?? defaultValue;
  } catch {
    return defaultValue;
  }
};

/** What can't be kept is asked for again at the next start. */
export const setItem = async (key: string, value: string): Promise<void> => {
  try {
    await storage.setItem(key, value);
  } catch {
    // nothing depends on it
  }
};

export const getLastAppUpdateAlertShownTime = (defaultValue: string) => getItem(LAST_SHOWN_KEY, defaultValue);
export const setLastAppUpdateAlertShownTime = (time: string) => setItem(LAST_SHOWN_KEY, time);
