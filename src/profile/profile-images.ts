import { useCallback, useRef } from 'react';
import { setProfiles, store } from '../store';
import type { ProfileRecord } from '../types';
import { ProfileSDKInstance } from './profile-sdk';

interface Picture {
  uri: string;
}

const getRandomImageUrl = (): string | undefined => {
  const icons = store.getState().profileAvatars.config?.icons ?? [];
  return icons[Math.floor(Math.random() * icons.length)]?.src;
};

/** What profiles without a picture were given, so that they look the same on every screen. */
const chosenPictures = new Map<string | undefined, string>();

/** Profiles without a picture get one of the catalogue, the same for as long as the application runs. */
export function useProfileImageBuilder() {
  const buildProfilePictureSync = useCallback((profile?: Partial<ProfileRecord>): Picture | undefined => {
    const { contactID, picUrl } = profile ?? {};
    if (contactID && picUrl) return { uri: picUrl };
    const uri = chosenPictures.get(contactID) ?? getRandomImageUrl();
    if (!uri) return undefined;
    chosenPictures.set(contactID, uri);
    return { uri };
  }, []);

  return { getRandomImageUrl, buildProfilePictureSync };
}

async function savePicture({ contactID, firstName }: ProfileRecord, picUrl: string): Promise<void> {
  // Pictures are asked for while drawing, when nothing may change the store.
  await Promise.resolve();
  try {
    const { data } = await ProfileSDKInstance.updateAccount({ contactID, firstName, picUrl });
    if (data?.responseCode !== '1') return;
    const { profiles } = store.getState().user;
    store.dispatch(setProfiles(profiles.map((one) => (one.contactID === contactID ? { ...one, picUrl } : one))));
  } catch {
    // The picture shows all the same, and the next screen tries again.
  }
}

/** The same for screens where the account keeps the choice: it's saved once for each profile. */
export function useRetrieveAndUpdateProfileImageUrl() {
  const chosen = useRef(new Map<string, string>());

  const retrieveAndUpdateProfileImageUrl = useCallback((profile: ProfileRecord): string | undefined => {
    const { contactID, picUrl } = profile;
    const known = picUrl || chosen.current.get(contactID);
    if (known) return known;
    const url = getRandomImageUrl();
    if (!url) return undefined;
    chosen.current.set(contactID, url);
    void savePicture(profile, url);
    return url;
  }, []);

  return { retrieveAndUpdateProfileImageUrl };
}
