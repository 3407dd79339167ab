import type { controlOf } from '../harness';
import type { Device } from './device';

/** From the first page of a phone to the profiles of an account. */
export async function signIn(device: Device, control: ReturnType<typeof controlOf>, email: string) {
  await device.shows('Sign in to your account');
  await device.type(email);
  await device.press('CONTINUE');
  await device.shows('Enter the code');
  const { code } = await control<{ code: string }>(`otp/${email}`);
  for (const [index, digit] of [...code].entries()) await device.type(digit, index + 1);
  await device.press('SIGN IN');
}
