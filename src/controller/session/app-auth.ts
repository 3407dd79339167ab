import { useMemo } from 'react';
import { appController } from '../app/app-controller';

/** Starts and ends the viewer's session on this device. */
export const useAppAuth = () =>
  useMemo(
    () => ({
      login: () => appController.umsController.setAuthenticatedSession(),
      logout: (reset?: boolean) => appController.logout(reset),
    }),
    [],
  );
