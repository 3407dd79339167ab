import { ProfileSDKInstance } from '../../profile';
import { store } from '../../store';

const PROFILE_GONE = 'eV1357';

/** Makes a profile the one that watches. Says whether it could: it may have been deleted on another device. */
export async function watchAs(contactID: string): Promise<boolean> {
  const profile = store.getState().user.profiles.find((one) => one.contactID === contactID);
  const result = profile && (await ProfileSDKInstance.setCurrentAppProfile(profile));
  return !!result && result.errorCode !== PROFILE_GONE;
}
