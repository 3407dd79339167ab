import type { Device } from './device';
import type { DeviceServices } from './services';

/** From the first page of a phone to the profiles of an account. */
export async function signIn(device: Device, services: DeviceServices, email: string) {
  await device.shows('Sign in to your account');
  await device.type(email);
  await device.press('CONTINUE');
  await device.shows('Enter the code');
  const { code } = await services.control<{ code: string }>(`otp/${email}`);
  for (const [index, digit] of [...code].entries()) await device.type(digit, index + 1);
  await device.press('SIGN IN');
}
