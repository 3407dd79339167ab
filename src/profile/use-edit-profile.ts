import { useCallback } from 'react';
import { KsAnalyticsInstance } from '../analytics';
import type { ProfileChange } from '../api';
import { ContactType, type ProfileRecord } from '../types';
import { ProfileSDKInstance } from './profile-sdk';

const CHILDREN: readonly (string | undefined)[] = [ContactType.KIDS, ContactType.PRESCHOOL];

type DeleteFailureHandler = (errorCode: string, errorMessage: string) => void;

/** What can be done with an existing profile. A request that gets no answer leaves everything as it is. */
export function useEditProfile(profile?: Partial<ProfileRecord>, onUpdated?: () => void) {
  const onUpdateProfile = useCallback(
    async (update?: ProfileChange): Promise<void> => {
      const contactID = update?.contactID || profile?.contactID;
      if (!update || !contactID) return;
      try {
        const { data } = await ProfileSDKInstance.updateAccount({ ...update, contactID });
        if (data?.responseCode === '1') onUpdated?.();
      } catch {
        // The form stays open with what was entered.
      }
    },
    [profile, onUpdated],
  );

  const onDeleteProfile = useCallback(
    async (onSuccess?: () => void, onFailure?: DeleteFailureHandler): Promise<void> => {
      if (!profile?.contactID) return;
      try {
        const { data } = await ProfileSDKInstance.deleteProfile(profile.contactID);
        if (data?.responseCode === '1') {
          void KsAnalyticsInstance.userSession.deleteProfile(profile as ProfileRecord);
          onSuccess?.();
        } else {
          const { errorCode = '', errorMessage = '' } = data?.failureMessage?.[0] ?? {};
          onFailure?.(errorCode, errorMessage);
        }
      } catch {
        // As above.
      }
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
