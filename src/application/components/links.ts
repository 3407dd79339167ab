import { navigationSDK } from '../../navigation';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { device } from '../../platform/device';
import { openLink } from '../../platform/links';
import { store, useAppSelector } from '../../store';

/** The address of the service's website; where the launch configuration names several, the first. */
export const useWebsite = (): string | undefined =>
  useAppSelector(({ appConfig }) => {
    const [website] = [appConfig.configs?.webURL].flat();
    return typeof website === 'string' && website ? website : undefined;
  });

/** An address as a viewer types it on another device. */
export const getTypedAddress = (address = ''): string => address.replace(/^https?:\/\//, '');

/** Of a web page that wants more than to be read, which a remote control can't do. */
export const useTypedAddress = (key: 'accountDetailsUpdateUrl' | 'updateMarketingEmailSubscriptionLink') =>
  useAppSelector(({ appConfig }) => getTypedAddress(appConfig.configs?.[key] as string | undefined));

/** Opens a web page that the launch configuration names, as it stands now. An address that can't be opened does nothing. */
const openPage = async (key: string, otherwise?: string): Promise<void> => {
  const address = (store.getState().appConfig.configs?.[key] as string | undefined) || otherwise;
  try {
    // No remote control leads back from the browser.
    if (device.isTV) navigationSDK.navigate('WebView', { url: address });
    else await openLink(address);
  } catch (error) {
    console.warn(`The page "${key}" can't be opened`, error);
  }
};

export const openHelpDesk = () =>
  openPage('helpCenterURLForLoginAndRegistration', buildValues.get(ConfigKeys.HELP_CENTER_URL));
export const openHouseRules = () => openPage('houseRulesUrl');
export const openPrivacyPolicy = () => openPage('privacyPolicyURL');
export const openAccountDetailsUpdate = () => openPage('accountDetailsUpdateUrl');
export const updateMarketingEmailSubscription = () => openPage('updateMarketingEmailSubscriptionLink');
