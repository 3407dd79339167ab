import { useCallback } from 'react';
import { KsAnalyticsInstance } from '../analytics';
import type { ProfileChange } from '../api';
import { ContactType, type ProfileRecord } from '../types';
import { ProfileSDKInstance } from './profile-sdk';

const CHILDREN: readonly (string | undefined)[] = [ContactType.KIDS, ContactType.PRESCHOOL];

type DeleteFailureHandler = (errorCode: string, errorMessage: string) => void;

/** What can be done with an existing profile. */
export function useEditProfile(profile?: Partial<ProfileRecord>, onUpdated?: () => void) {
  /** Says whether the service has taken the change over. */
  const onUpdateProfile = useCallback(
    async (update?: ProfileChange): Promise<boolean> => {
      const contactID = update?.contactID || profile?.contactID;
      if (!update || !contactID) return false;
      const isUpdated = await ProfileSDKInstance.updateAccount({ ...update, contactID }).then(
        ({ data }) => data?.responseCode === '1',
        () => false,
      );
      if (isUpdated) onUpdated?.();
      return isUpdated;
    },
    [profile, onUpdated],
  );

  /** A request that gets no answer counts as a failure without a code. */
  const onDeleteProfile = useCallback(
    async (onSuccess?: () => void, onFailure?: DeleteFailureHandler): Promise<void> => {
      if (!profile?.contactID) return;
      const data = await ProfileSDKInstance.deleteProfile(profile.contactID).then(
        (answer) => answer.data,
        () => undefined,
      );
      if (data?.responseCode === '1') {
        void KsAnalyticsInstance.userSession.deleteProfile(profile as ProfileRecord);
        onSuccess?.();
        return;
      }
      const { errorCode = '', errorMessage = '' } = data?.failureMessage?.[0] ?? {};
      onFailure?.(errorCode, errorMessage);
    },
    [profile],
  );

  return {
    isAccountOwner: profile?.main ?? false,
    isChildProfile: CHILDREN.includes(profile?.contactType),
    onUpdateProfile,
    onDeleteProfile,
  };
}
