/*
 * Signs in to a television by code and goes through its pages by remote control, once per system.
 * `go` presses keys one at a time and, after a move, waits until the stop left behind has changed
 * its look, so a focus that moves unseen fails the test. The steps form one chain: each begins
 * where the one before left the focus.
 */
import { expect, it } from 'vitest';
import { Device, LOOK_MS } from './device';
import { provideServices } from './services';
import { allViews } from './surface';

const services = provideServices();

const LOOKS = ['boxShadow', 'outlineWidth', 'borderColor', 'borderWidth', 'backgroundColor', 'color'];

it.each(['android', 'ios'] as const)(
  'the pages of an %s television show where the remote control stands',
  async (system) => {
    const device = new Device(services.url, system, true);
    device.launch();
    const { focus } = device.remote;
    const lookOf = (key: string) => {
      const stop = focus.find(key);
      // A stop that has gone gives undefined, which differs from the text noted before, so leaving
      // a page counts as a visible change too.
      return stop && JSON.stringify(allViews([stop.view]).map(({ props }) => LOOKS.map((name) => props[name])));
    };
    /** Whatever is left on the way has to look otherwise from then on. */
    const go = async (keys: string, stop: string | RegExp) => {
      for (const key of keys.split(' ')) {
        // The look is noted once the picture stands; in the middle of an animation the comparison
        // below could succeed without the focus being drawn.
        await device.until('a picture that stands', () => focus.isAtRest);
        const left = focus.at?.key;
        const look = left && lookOf(left);
        await device.keys(key);
        // A key that leaves the focus where it was changes no look, so there is nothing to wait
        // for.
        if (left && focus.at?.key !== left)
          await device.until(`the focus to be seen before "${key}"`, () => lookOf(left) !== look);
      }
      await device.focuses(stop);
    };

    /** It may give the focus to what is chosen a moment later. */
    const opensWindow = () =>
      device.until('a window with the focus in it', () => focus.rests(LOOK_MS) && focus.window && focus.at);

    await device.focuses('SIGN IN WITH QR CODE');
    await device.keys('select');
    // The six digits are read off the screen and handed to the services with an account, which
    // lets the television go on to the profiles.
    const code = await device.until('a code', () => device.texts.find((text) => /^\d{6}$/.test(text)));
    await services.control('activate', { code, email: 'ana@example.com' });
    await device.focuses('Ana');
    await go('select', 'The Last Night Ferry');
    await go('left', 'Home');
    await go('down down down down down down down', 'More');
    await go('select', 'Ana');

    // What can't be pressed is no stop.
    await go('down down', 'Settings');
    await go('select', 'Want to delete your account?');
    await go('up up', 'Back');
    await go('down down', 'Manage Devices');
    await go('select', /^Sign Out/);
    await go('back back', 'Settings');

    await go('down', 'Help');
    await go('select', 'Frequently Asked Questions');
    await device.keys('select');
    if (system === 'android') await device.until('the page', () => device.viewsOf('RNCWebView')[0]);
    else await device.shows('Visit '); // tvOS shows no web pages
    await go('back back', 'Help');

    // A window begins with what is chosen.
    await go('up up', 'Manage Profiles');
    await go('select', 'Ana');
    await go('right', 'Ben');
    await go('select', 'Profile Picture');
    await device.keys('down down down', 'Male');
    await device.keys('select');
    // The focus must rest on the chosen entry first, or the next `down` would start from another
    // one.
    await opensWindow();
    await go('down', 'Diverse');
    // Back closes the window without choosing, so the field still says Male.
    await go('back', 'Male');

    // A switch stands at the end of its row.
    await go('down', 'Kids Profile');
    await device.keys('select');
    await go('down', 'Allowed Shows');
    await device.keys('select');
    await opensWindow();
    await go('down', /^For kids/);
    await device.keys('select');
    await go('down', /^Allow PG/);

    device.turnOff();
    expect(device.crashes).toEqual([]);
  },
);
