import { useCallback, useRef } from 'react';
import { setProfiles, store } from '../store';
import type { ProfileRecord } from '../types';
import { ProfileSDKInstance } from './profile-sdk';

interface Picture {
  uri: string;
}

const getImageUrls = () => (store.getState().profileAvatars.config?.icons ?? []).map(({ src }) => src);
const pickOne = (urls: string[]): string | undefined => urls[Math.floor(Math.random() * urls.length)];
const getRandomImageUrl = () => pickOne(getImageUrls());

/** What profiles without a picture were given, so that they look the same on every screen. */
const chosenPictures = new Map<string, string>();

/** One that no other profile has, while there are any. */
const pickFreePicture = () => {
  const taken = [...chosenPictures.values(), ...store.getState().user.profiles.map(({ picUrl }) => picUrl)];
  return pickOne(getImageUrls().filter((url) => !taken.includes(url)));
};

function choosePicture(contactID: string): string | undefined {
  const url = chosenPictures.get(contactID) ?? pickFreePicture() ?? getRandomImageUrl();
  if (url) chosenPictures.set(contactID, url);
  return url;
}

/** Profiles without a picture get one of the catalogue, the same for as long as the application runs. */
export function useProfileImageBuilder() {
  /** That of a profile which is still being made. */
  const newPicture = useRef<string>(undefined);
  const buildProfilePictureSync = useCallback((profile?: Partial<ProfileRecord>): Picture | undefined => {
    const { contactID, picUrl } = profile ?? {};
    if (contactID && picUrl) return { uri: picUrl };
    if (!contactID) newPicture.current ??= getRandomImageUrl();
    const uri = contactID ? choosePicture(contactID) : newPicture.current;
    return uri ? { uri } : undefined;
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
  const saved = useRef(new Set<string>());

  const retrieveAndUpdateProfileImageUrl = useCallback((profile: ProfileRecord): string | undefined => {
    const { contactID, picUrl } = profile;
    if (picUrl) return picUrl;
    const url = choosePicture(contactID);
    if (url && !saved.current.has(contactID)) {
      saved.current.add(contactID);
      void savePicture(profile, url);
    }
    return url;
  }, []);

  return { retrieveAndUpdateProfileImageUrl };
}
