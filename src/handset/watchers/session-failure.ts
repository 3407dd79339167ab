import { useEffect } from 'react';
import { appController } from '../../controller';
import { navigationSDK } from '../../navigation';
import { doLogout, resetLoginSessionPersists, startAppListening } from '../../store';
import { logoutIterableUser } from './iterable-user';

/** Signs the viewer out on this device when the service has ended the session. */
export function useUserSessionFailureHandling(): void {
  useEffect(
    () =>
      startAppListening({
        actionCreator: doLogout,
        effect: ({ payload }, { dispatch }) => {
          const { umsController } = appController;
          const { errorCode, errorMessage } = payload;
          if (errorCode || errorMessage) umsController.reportUmsError({ errorCode, errorMessage });
          const route = navigationSDK.getCurrentRoute()?.name;
          logoutIterableUser();
          dispatch(resetLoginSessionPersists());
          void appController.logout(false);
          void umsController.logout(false, false, undefined, false);
          if (navigationSDK.isReady() && route !== 'LoginEmail') navigationSDK.reset([{ name: 'LoginEmail' }]);
        },
      }),
    [],
  );
}
