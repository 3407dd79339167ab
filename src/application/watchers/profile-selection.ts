import { useEffect } from 'react';
import { appController, chooseProfile } from '../../controller';
import { setProfiles, startAppListening } from '../../store';

/** Selects a profile whenever the account's list has changed: the one that watched before, if it's still there. */
export function useSyncProfileOnSetProfiles(): void {
  useEffect(
    () =>
      startAppListening({
        actionCreator: setProfiles,
        effect: async ({ payload }, { getState }) => {
          const { selectedProfile, selectedProfileId } = getState().user;
          const profile = chooseProfile(payload, selectedProfileId);
          if (!profile?.contactID || profile.contactID === selectedProfile?.contactID) return;
          await appController.umsController.setProfile(profile);
        },
      }),
    [],
  );
}
