import { useCallback } from 'react';
import { KsAnalyticsInstance } from '../analytics';
import type { ProfileChange } from '../api';
import type { ProfileRecord } from '../types';
import { ProfileSDKInstance } from './profile-sdk';
import { useProfileStore } from './profile-store';

/** Choosing a profile, and adding one. */
export function useProfileSelection(onEdit?: (profile: ProfileRecord) => void, onNew?: () => void) {
  const handleOnNewProfile = useCallback(() => {
    useProfileStore.getState().clearCurrentProfile();
    onNew?.();
  }, [onNew]);

  const onEditProfilePress = useCallback((profile: ProfileRecord) => onEdit?.(profile), [onEdit]);

  const handleOnSelectedProfile = useCallback(
    (profile: ProfileRecord) => ProfileSDKInstance.setCurrentAppProfile(profile),
    [],
  );

  /** Says whether the service has made the profile. */
  const submitNewProfile = useCallback(
    async (profile: ProfileChange, onCreated?: (profile: ProfileRecord) => void): Promise<boolean> => {
      const data = await ProfileSDKInstance.createProfile(profile).then(
        (answer) => answer.data,
        () => undefined,
      );
      if (data?.responseCode !== '1') return false;
      const created = { ...profile, contactID: data.contactID ?? '' };
      void KsAnalyticsInstance.userSession.createProfile(created);
      onCreated?.(created);
      return true;
    },
    [],
  );

  return { handleOnNewProfile, onEditProfilePress, handleOnSelectedProfile, submitNewProfile };
}
