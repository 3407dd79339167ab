import { Linking } from 'react-native';

export const isWebPage = (address: string | undefined): address is string =>
  !!address && /^https?:\/\/[^\s/]/i.test(address);

/** Opens a web page outside the application. Rejects for any other kind of address: they come from services. */
export const openLink = async (address: string | undefined): Promise<void> => {
  if (!isWebPage(address)) throw new Error('Only web pages can be opened');
  await Linking.openURL(address);
};

/** Whether the system has settings for the application. A browser keeps them out of its reach. */
export const hasSettings = (): boolean => !!Linking.openSettings;

/** Opens the application's page in the system settings. Rejects where there is none. */
export const openSettings = async (): Promise<void> => {
  if (!hasSettings()) throw new Error('This host has no settings page');
  await Linking.openSettings();
};
