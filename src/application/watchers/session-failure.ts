import { useEffect } from 'react';
import { appController } from '../../controller';
import { navigationSDK } from '../../navigation';
import { doLogout, startAppListening } from '../../store';

/** Signs the viewer out on this device when the service has ended the session. */
export function useUserSessionFailureHandling(): void {
  useEffect(
    () =>
      startAppListening({
        actionCreator: doLogout,
        effect: ({ payload }) => {
          const { umsController } = appController;
          const { errorCode, errorMessage } = payload;
          if (errorCode || errorMessage) umsController.reportUmsError({ errorCode, errorMessage });
          const route = navigationSDK.getCurrentRoute()?.name;
          void umsController.logout(false, false, undefined, false);
          if (navigationSDK.isReady() && route !== 'LoginEmail') navigationSDK.reset([{ name: 'LoginEmail' }]);
        },
      }),
    [],
  );
}
