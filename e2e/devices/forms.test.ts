import { expect, it } from 'vitest';
import { Device } from './device';
import { provideServices } from './services';
import { signIn } from './sign-in';
import { isField } from './surface';

const OWNER = 'pia@example.com';

const services = provideServices();

it.each([
  ['small phone', 'android', 375, 667],
  ['small phone', 'ios', 375, 667],
  ['tablet held sideways', 'android', 1194, 834],
] as const)('the keyboard of a %s with %s covers nothing of a form', async (_, system, width, height) => {
  const device = new Device(services.url, system, false, {}, [width, height]);
  device.launch();
  /** Goes into each field of a page, and looks what a finger gets to from there. */
  const fillIn = async (page: string, count: number) => {
    await device.shows(page);
    const fields = () => device.page.filter(isField);
    await device.until(`${count} fields`, () => fields().length === count);
    for (const index of fields().keys()) {
      await device.until(`the way into field ${index} of "${page}"`, () => device.touch(fields()[index]));
      await device.until(`field ${index} of "${page}" in sight`, () => device.isInReach(fields()[index]));
      await expect.poll(() => device.outOfReach, { message: `from field ${index} of "${page}"` }).toEqual([]);
    }
  };

  await fillIn('Sign in to your account', 1);
  await device.press('Sign Up');
  await fillIn('Create an account', 4);

  device.launch();
  await signIn(device, services, OWNER);
  await device.press('Pia');
  await device.press('More');
  await device.press('Add Profile');
  await fillIn('Year of birth', 2);

  device.openLink('vexlink://settings');
  await device.press('Want to delete your account?');
  await device.press('Proceed to delete account');
  await device.press('YES, PROCEED TO DELETE');
  await fillIn('Delete Account', 6);

  device.openLink('vexlink://movie/ember-season');
  await device.press(/^(PLAY|RESUME) MOVIE/);
  await fillIn('Restricted Content on This Profile', 1);
  device.turnOff();
  expect(device.crashes).toEqual([]);
});
