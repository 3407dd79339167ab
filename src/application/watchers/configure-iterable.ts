import { useEffect } from 'react';
import { setIterableUserId } from '../../controller';
import { navigationSDK } from '../../navigation';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { messagingClient } from '../../platform/messaging';
import { setProfiles, startAppListening, store } from '../../store';
import { segmentAnalyticsIterableHelper } from './iterable-reports';
import { getMainContactId } from './main-profile';

interface Options {
  apiKey: string;
  initialUserId?: string;
  autoPushRegistration?: boolean;
  inAppDisplayInterval?: number;
}

const openLink = (link: string) => {
  segmentAnalyticsIterableHelper().onIterableMsgRedirect(link);
  if (link) navigationSDK.setDeepLinkUrl(link, !navigationSDK.isAppReady).catch(() => undefined);
};

/** Sets up the messaging client. Answers whether it's ready, and never fails. */
export const initializeIterable = async ({
  apiKey,
  initialUserId,
  autoPushRegistration = true,
  inAppDisplayInterval = 30,
}: Options): Promise<boolean> => {
  try {
    const isReady = await messagingClient.initialize({
      apiKey,
      allowedProtocols: ['app', 'iterable', 'https', 'http', 'wexa-ondemand'],
      autoPushRegistration,
      inAppDisplayInterval,
      onLink: openLink,
      onInAppMessage: segmentAnalyticsIterableHelper().onIterableMsgShown,
    });
    if (isReady && initialUserId) {
      const [email, userId] = await Promise.all([messagingClient.getEmail(), messagingClient.getUserId()]);
      if (email && !userId) {
        // Earlier versions knew viewers by their address.
        messagingClient.disableDeviceForCurrentUser();
        messagingClient.setEmail(null);
      }
      setIterableUserId(initialUserId);
    }
    return isReady;
  } catch {
    return false;
  }
};

/** Keeps the messaging service informed about the account that is signed in. */
export function useConfigureIterable(): void {
  useEffect(() => {
    const apiKey = buildValues.getSecure(ConfigKeys.ITERABLE_API_KEY);
    let isInitialized = false;
    let isSettingUp = false;

    const configureUserIdentity = async (userId: string | undefined) => {
      if (!userId || !apiKey) return;
      if (isInitialized) {
        setIterableUserId(userId);
      } else if (!isSettingUp) {
        isSettingUp = true;
        isInitialized = await initializeIterable({ apiKey, initialUserId: userId });
        isSettingUp = false;
      }
    };

    void configureUserIdentity(getMainContactId(store.getState().user.profiles));
    return startAppListening({
      actionCreator: setProfiles,
      effect: ({ payload }) => void configureUserIdentity(getMainContactId(payload)),
    });
  }, []);
}
