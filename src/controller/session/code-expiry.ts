import { useEffect, useState } from 'react';
import { useAppSelector } from '../../store';
import { UserType } from '../../types';
import type { UmsController } from '../ums/ums-controller';

const POLLING_INTERVAL_MS = 10_000;

/**
 * The code that a television shows for signing in elsewhere. Asking again keeps it valid, and signs the television in
 * once the viewer has entered it.
 */
export function useCodeExpiry(ums: Pick<UmsController, 'requestActivationCode'>): { activationCode?: string } {
  const isSignedIn = useAppSelector(({ user }) => user.userType === UserType.Authenticated);
  const [activationCode, setActivationCode] = useState<string>();

  useEffect(() => {
    if (isSignedIn) return;
    let timer: ReturnType<typeof setTimeout>;
    let isWanted = true;
    const ask = async () => {
      const result = await ums.requestActivationCode();
      if (!isWanted) return;
      if (result.activationCode) setActivationCode(result.activationCode);
      timer = setTimeout(ask, POLLING_INTERVAL_MS);
    };
    void ask();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isSignedIn, ums]);

  return { activationCode };
}
