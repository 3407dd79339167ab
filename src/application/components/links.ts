import { buildValues, ConfigKeys } from '../../platform/build-values';
import { openLink } from '../../platform/links';
import { store, useAppSelector } from '../../store';

/** The address of the service's website; where the launch configuration names several, the first. */
export const useWebsite = (): string | undefined =>
  useAppSelector(({ appConfig }) => {
    const [website] = [appConfig.configs?.webURL].flat();
    return typeof website === 'string' && website ? website : undefined;
  });

/** Opens a web page that the launch configuration names, as it stands now. An address that can't be opened does nothing. */
const openPage = async (key: string, otherwise?: string): Promise<void> => {
  const address = (store.getState().appConfig.configs?.[key] as string | undefined) || otherwise;
  try {
    await openLink(address);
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
