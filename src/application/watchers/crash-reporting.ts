import { useEffect } from 'react';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { setProfiles, startAppListening, store } from '../../store';
import { getMainContactId } from './main-profile';

export const initializeCrashlytics = (): void => {
  CrashlyticsSDKInstance.init({ enableCollection: true });
  const userId = getMainContactId(store.getState().user.profiles);
  if (userId) CrashlyticsSDKInstance.setUser({ userId });
};

/** Reports of crashes name the account that is signed in. */
export function useConfigureThirdParty(): void {
  useEffect(() => {
    initializeCrashlytics();
    let currentUser: string | undefined;
    return startAppListening({
      actionCreator: setProfiles,
      effect: ({ payload }) => {
        const userId = getMainContactId(payload);
        if (!userId || userId === currentUser) return;
        currentUser = userId;
        CrashlyticsSDKInstance.setUser({ userId });
      },
    });
  }, []);
}
