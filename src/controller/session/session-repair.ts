import { useState } from 'react';
import { useAskAgain } from '../../api';
import { useAppSelector } from '../../store';
import { type RootState, UserType } from '../../types';
import { appController } from '../app/app-controller';

/** Somebody is signed in, but account, profile or entitlements couldn't be had. */
export const isIncomplete = ({ tokens, user }: RootState): boolean =>
  user.userType === UserType.Authenticated && !(user.userAccount && user.selectedProfile && tokens.ovatToken);

/** Repeats what has failed while a session was set up, until the viewer has all that belongs to it. */
export function useSessionRepair(): void {
  const error = useAppSelector(isIncomplete);
  const [isLoading, setIsLoading] = useState(false);
  const askAgain = async () => {
    setIsLoading(true);
    try {
      await appController.umsController.setAuthenticatedSession();
    } finally {
      setIsLoading(false);
    }
  };
  useAskAgain({ error, isLoading, askAgain });
}
