import { useCallback, useState } from 'react';
import { ProfileSDKInstance } from '../../profile';
import { useAppSelector, useLoad } from '../../store';

/** The profiles themselves go into the store. */
async function fetchProfiles(): Promise<true> {
  const { data } = await ProfileSDKInstance.getProfiles();
  if (data?.responseCode === '0') throw new Error('The service refuses to name the profiles');
  return true;
}

/** For a change that ends after the viewer has left its page: the list that they may look at now has been asked for. */
export const refreshProfiles = (): void => void fetchProfiles().catch(() => undefined);

/**
 * Loads the account's profiles anew when it's told to, and by itself when there are none: every account has one. Those
 * already shown stay when the service can't be reached.
 */
export function useProfilesRefresh() {
  const hasNone = useAppSelector(({ user }) => user.profiles.length === 0);
  const [asked, setAsked] = useState(0);
  const { isLoading } = useLoad(fetchProfiles, asked || hasNone ? asked : undefined);
  const refresh = useCallback(() => setAsked((count) => count + 1), []);
  return {
    refresh,
    /** There's nobody to show yet. */
    isAwaited: hasNone && isLoading,
  };
}
