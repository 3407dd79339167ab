import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { appController } from '../../controller';
import { navigationSDK } from '../../navigation';
import { doLogout, startAppListening } from '../../store';

/** Signs the viewer out on this device when the service, or another page of the browser, has ended the session. */
export function useUserSessionFailureHandling(): void {
  useEffect(
    () =>
      startAppListening({
        actionCreator: doLogout,
        effect: ({ payload }) => {
          const { errorCode, errorMessage } = payload;
          if (errorCode || errorMessage) appController.umsController.reportUmsError({ errorCode, errorMessage });
          const route = navigationSDK.getCurrentRoute()?.name;
          void KsAnalyticsInstance.userSession.logout();
          void appController.logout(false); // also while the first start hasn't come as far as the account's controller
          if (navigationSDK.isReady() && route !== 'LoginEmail') navigationSDK.reset([{ name: 'LoginEmail' }]);
        },
      }),
    [],
  );
}
