import { useEffect, useState } from 'react';
import type { ActivationState } from '../../auth';
import { useAppSelector } from '../../store';
import { UserType } from '../../types';
import type { UmsController } from '../ums/ums-controller';

const POLLING_INTERVAL_MS = 10_000;

/**
 * The code that a television shows for signing in elsewhere. Asking again keeps it valid, and signs the television in
 * once the viewer has entered it.
 */
export function useCodeExpiry(ums: Pick<UmsController, 'requestActivationCode'>): ActivationState {
  const isSignedIn = useAppSelector(({ user }) => user.userType === UserType.Authenticated);
  const [activation, setActivation] = useState<ActivationState>({});

  useEffect(() => {
    if (isSignedIn) return;
    let timer: ReturnType<typeof setTimeout>;
    let isWanted = true;
    const ask = async () => {
      const { success, activationCode, errorCode, errorMessage } = await ums.requestActivationCode();
      if (!isWanted) return;
      // Without an answer everything stays as it is.
      if (success || errorCode) {
        setActivation((current) => ({ activationCode: activationCode ?? current.activationCode, errorMessage }));
      }
      timer = setTimeout(ask, POLLING_INTERVAL_MS);
    };
    void ask();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isSignedIn, ums]);

  return activation;
}
