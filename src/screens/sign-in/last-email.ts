import { getPreference, removePreference } from '../../components';
import { device } from '../../platform/device';
import { sensitiveInfo } from '../../store';

export const LAST_USED_EMAIL = 'KEY_EMAIL';
export const PREFERENCE_NAME = 'preference';
export const EXISTING_IOS_EMAIL_USER_DEFAULT = 'email';

/** Where the application of earlier days left the address; a blank suite means the standard user defaults. */
const earlierPlace = (): [suite: string, key: string] =>
  device.system === 'ios' ? ['', EXISTING_IOS_EMAIL_USER_DEFAULT] : [PREFERENCE_NAME, LAST_USED_EMAIL];

/** The address that was last signed in with, or "". */
export async function readLastEmail(): Promise<string> {
  try {
    return (await getPreference(...earlierPlace())) || (await sensitiveInfo().getItem(LAST_USED_EMAIL)) || '';
  } catch (error) {
    console.warn("The last e-mail address can't be read", error);
    return '';
  }
}

/** Nobody has to wait for it: without it the viewer types the address next time. */
export async function keepLastEmail(email: string): Promise<void> {
  try {
    await sensitiveInfo().setItem(LAST_USED_EMAIL, email);
  } catch (error) {
    console.warn("The e-mail address can't be kept", error);
  }
}

/** From the first sign-in on, only the address kept here counts. */
export async function forgetEarlierEmail(): Promise<void> {
  try {
    await removePreference(...earlierPlace());
  } catch (error) {
    console.warn("The earlier e-mail address can't be removed", error);
  }
}

/** Whoever deletes an account leaves nothing of it here. */
export async function forgetLastEmail(): Promise<void> {
  await forgetEarlierEmail();
  try {
    await sensitiveInfo().removeItem(LAST_USED_EMAIL);
  } catch (error) {
    console.warn("The last e-mail address can't be removed", error);
  }
}
