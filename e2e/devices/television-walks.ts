/*
 * Holds the television walks and turns them into tests for one edition. The `walk` calls further
 * down fill the list `walks` while the module loads, so it is complete before an importing file
 * calls `walkIn`. A test starts services and a device of its own, signs the viewer in, hands the
 * device to the walk and then expects no crashes. The walks steer by the focus: `keys` is given
 * the stop at which a row of presses should end, while `reach` repeats one key until the focus is
 * there.
 */
import { describe, expect, it, vi } from 'vitest';
import { startServices } from '../../services/server';
import type { NativeCatalogRail } from '../../src/platform/native';
import { controlOf } from '../harness';
import { Device, LOOK_MS, PATIENCE_MS } from './device';
import type { Key } from './focus/remote';

/**
 * Longer than any walk takes, so the banners stay put between presses.
 */
const DAY_MS = 24 * 3_600_000;

/**
 * The viewer is the account that is signed in before the application launches; the way gets a
 * device that has just been launched.
 */
type Walk = [name: string, viewer: string, way: (device: Device) => Promise<void>];
const walks: Walk[] = [];
const walk = (...one: Walk) => walks.push(one);

/**
 * Walks over a television of each system, whose viewer has signed in before. Each edition has a file of its own: they run
 * side by side, while all devices of one file share a thread.
 */
export const walkIn = (edition: string) =>
  describe.each(['android', 'ios'] as const)('on %s', (system) => {
    it.concurrent.each(walks)('%s', async (_, viewer, way) => {
      // Walks run concurrently and change what the services keep, such as a viewer's list, so they
      // can't share one instance.
      const services = await startServices({ quiet: true });
      // Banners that move by themselves would take a press for the next one.
      await controlOf(services.url)('settings', { config: { heroAutoScrollDelay: DAY_MS } });
      const device = new Device(services.url, system, true, { CUSTOMER_KEY: edition });
      try {
        // The session has to be there before the launch, or the walk would begin at the sign-in
        // page.
        await device.signIn(viewer);
        device.launch();
        await way(device);
        expect(device.crashes).toEqual([]);
      } finally {
        // Runs after a failed walk as well, and the device goes before the services that it talks
        // to.
        device.turnOff();
        await services.close();
      }
    });
  });

/** Whatever is in the picture can be reached, as soon as the page is there, and one gets back from it. */
const isWhole = (device: Device) =>
  vi.waitFor(() => expect(device.lost).toEqual({ unreachable: [], deadEnds: [] }), PATIENCE_MS);

/**
 * Presses a key until it has led there. Something may still be on its way, and editions have different things between.
 */
const reach = (device: Device, key: string, stop: string | RegExp) =>
  device.until(`${stop} by "${key}"`, () => {
    // No press while the focus is still moving: a key sent then could carry it past the stop.
    if (!device.remote.focus.rests(LOOK_MS)) return false;
    // The place is checked before the press, so a focus that already stands there gets no key at
    // all. With two stops between, the key is pressed three times and the fourth look ends the
    // wait.
    const isThere = !!device.focused?.match(stop);
    if (!isThere) device.remote.press(key as Key);
    return isThere;
  });

/** The viewer's own come later than the others. */
const allRails = (device: Device) =>
  device.until('all rails', () => {
    // Before the catalog is drawn there is no view; the empty list then just means another try.
    const rails = (device.viewsOf('RNCatalogView')[0]?.props.data ?? []) as NativeCatalogRail[];
    // The copy keeps the number and order of rails that the walk counts with, whatever the view is
    // given later.
    return rails.some(({ title }) => title === 'Continue Watching') && Array.from(rails);
  });
/** The film comes to its end, as soon as it has begun. */
const end = (device: Device) =>
  device.until('what follows the film', () => {
    // Reported anew on each try, until the overlay shows that the application has taken it up.
    device.report('onStreamEnd');
    return device.viewsOf('KsPlayerOverlayView')[0];
  });
/**
 * The first card of a rail is where the focus is expected on the way down, so its title tells
 * which rail was reached.
 */
const titleOf = ({ resources }: NativeCatalogRail) =>
  (resources[0].originalResource as { lon: { n: string }[] }).lon[0].n;

walk('leads over all banners and rails, and back', 'ana@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await device.keys('right', 'Border Weather');
  await isWhole(device);
  // Border Weather is the second banner, so five more presses lead to the seventh and last, and
  // the next one goes round to the first.
  await device.keys('right right right right right', 'Tern Island');
  await device.keys('right', 'The Last Night Ferry');

  // The rails must be complete before they are counted; one that came later would make the number
  // of presses below wrong.
  const rails = await allRails(device);
  await reach(device, 'down', 'The Chandler');
  // The first rail was reached above, so one press per remaining rail is due, with no stop in
  // between.
  for (const rail of rails.slice(1)) {
    await device.keys('down');
    expect(device.focused).toBe(titleOf(rail));
  }
  await isWhole(device);
  await device.keys('right');
  // One press less than there are rails: with five, the text is `up` and three more, and four
  // presses lead from the fifth rail to the first. The step to the right before it shows that the
  // way up doesn't depend on standing at the first card.
  await device.keys(`up${' up'.repeat(rails.length - 2)}`, 'The Chandler');
  await device.keys('up', 'The Last Night Ferry');
  await reach(device, 'left', 'Home');
  await reach(device, 'right', 'The Last Night Ferry');

  await reach(device, 'down', 'The Chandler');
  // The first card of the second rail plays at once, without a title's page in between.
  await device.keys('down select');
  await device.plays('wexa-one');
  await device.until('a tab of the panel', () => device.tabs[0]);
  await device.keys('down');
  // The list may exist before it can be seen, so its being there isn't enough.
  await device.until('its programmes', () => device.viewsOf('EPGProgramListView').some(device.isSeen));
});

walk('leads into each page of the menu, and back', 'ana@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await reach(device, 'left', 'Home');
  await device.keys('up', 'Search');
  await device.keys('select');
  await reach(device, 'down', 'Seven Harbour Lights');
  await isWhole(device);
  await device.keys('back', 'The Last Night Ferry');
  // The menu is entered at the page opened last, although back has led away from it; Home is one
  // further down.
  await reach(device, 'left', 'Search');
  await device.keys('down', 'Home');

  // In the order of the menu, since a single `down` has to lead from one item to the next. The
  // second entry is what has the focus once the page is open.
  for (const [item, first] of [
    ['Series', 'Seven Harbour Lights'],
    ['Films', 'Signals from Nobody'],
    ['Sport', 'Island League'],
    ['News', 'Island votes on its first bridge'],
    ['Categories', 'Drama'],
    ['My List', 'The Chandler'],
    ['More', 'Ana'],
  ]) {
    await device.keys('down', item);
    await device.keys('select', first);
    await isWhole(device);
    // The page of More is the last one, and the way back starts from inside it.
    if (item !== 'More') await reach(device, 'left', item);
  }

  // Back from More leads to News and not to Categories or My List, which were opened in between;
  // the next one leads to the start page.
  await device.keys('back', 'Island votes on its first bridge');
  await device.keys('back', 'The Last Night Ferry');
  // Checked on both sides of the last press: back leaves the application from the start page and
  // not a step earlier.
  expect(device.remote.hasLeft).toBe(false);
  await device.keys('back');
  expect(device.remote.hasLeft).toBe(true);
});

walk('leads into each page behind More, and back', 'ana@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await reach(device, 'left', 'Home');
  await reach(device, 'down', 'More');
  await device.keys('select', 'Ana');
  for (const [item, first] of [
    ['Manage Profiles', 'Ana'],
    ['Settings', 'Want to delete your account?'],
    ['Help', 'Frequently Asked Questions'],
    ['Sign Out', /^YES/],
  ] as const) {
    // After `back` the focus is on the item again, so one `down` finds the next. Sign Out is left
    // through back as well, without a yes, so the session lasts to the end of the walk.
    await device.keys('down', item);
    await device.keys('select', first);
    await device.keys('down');
    await isWhole(device);
    await device.keys('back', item);
  }
  await device.keys('back', 'The Last Night Ferry');
});

walk(
  'leads to a title, its episodes, a film and its panel, and back to the card',
  'ana@example.com',
  async (device) => {
    await device.focuses('The Last Night Ferry');
    await reach(device, 'left', 'Home');
    await device.keys('down', 'Series');
    await device.keys('select', 'Seven Harbour Lights');
    // The way down counts on rows that stay where they are, so it waits for the late ones.
    await allRails(device);
    await reach(device, 'down', 'The Chandler');
    await device.keys('down right right', 'Tern Island');
    // The title opens at the episode to go on with. Editions may put one character between season
    // and episode, so both `S3E2` and `S3 E2` match.
    await device.keys('select', /S3.?E2$/);
    await isWhole(device);

    await reach(device, 'down', /^episodes/i);
    await device.keys('select');
    await device.until('its episodes', () => device.named('Cousins'));
    await reach(device, 'down', 'Cousins');
    await isWhole(device);
    // Here the focused episode unfolds its text, which takes more than three lines once it is
    // whole.
    if (device.settings.CUSTOMER_KEY === 'wexa')
      await device.until('the whole description', () => device.linesOf('A genealogist arrives') > 3);
    await device.keys('select');
    await device.plays('tern-island-s3e1');
    await device.until('a tab of the panel', () => device.tabs[0]);
    await device.keys('down', 'Cousins');
    await isWhole(device);

    // Closes the panel, so that the end of the film meets the bare player.
    await device.keys('back');
    await end(device);
    await device.focuses(/^NEXT EPISODE/);
    await device.keys('select');
    await device.plays('tern-island-s3e2');
    // The second episode was playing, yet back leads to the card from which the first was started.
    await device.keys('back', 'Cousins');
    if (device.settings.CUSTOMER_KEY === 'wexa') {
      await device.keys('left up select', 'Return Ticket'); // another season, which is on its way for a moment
      await device.keys('back', /^episodes/i);
    } else {
      // Here episodes and similar titles are tabs of one page. The focus stays on the tab after
      // `select`, so the episode's disappearance tells that the content has changed.
      await device.keys('up up', 'Episodes');
      await device.keys('right right', 'More Like This');
      await device.keys('select');
      await device.until('similar titles', () => !device.named('Cousins'));
      await device.keys('back', 'More Like This');
    }
    await device.keys('back', 'Tern Island');
  },
);

walk('leads over the forms of an account, and back to where one was in them', 'pia@example.com', async (device) => {
  /** Goes over the page that says this. Its way back can be reached once an arrow key was pressed. */
  const isForm = async (text: string) => {
    await device.shows(text);
    // The pattern matches any text: it waits until something has the focus, whatever that is on
    // this page.
    await device.focuses(/^/);
    await device.keys('down');
    await isWhole(device);
  };
  await device.focuses('The Last Night Ferry');
  device.openLink('vexlink://settings');
  await device.focuses('Want to delete your account?');
  await device.keys('select');
  await isForm('Proceed to delete account');
  await device.keys('select', 'YES, PROCEED TO DELETE');
  await isForm('YES, PROCEED TO DELETE');
  await device.keys('up select');
  await isForm('Resend Code');
  // Each back has to land on the button that opened the page being left, two pages deep.
  await device.keys('back', 'YES, PROCEED TO DELETE');
  await device.keys('back', 'Proceed to delete account');
  await device.keys('up', /^Do you want to delete a profile/);

  await device.keys('select', 'Pia');
  await device.keys('right', 'Leo');
  await isWhole(device);
  await device.keys('up', 'Back');
  await device.keys('down', 'Leo');
  await device.keys('right', 'Add Profile');
  await device.keys('select');
  await isForm('Year of birth');
  await device.keys('back', 'Add Profile');
  await device.keys('left', 'Leo');
  await device.keys('select', 'Profile Picture');
  await isForm('Edit Profile');
  await device.keys('up select', /^Picture/);
  await isForm('Profile Picture');
  await device.keys('back', 'Profile Picture');
  // The number of fields above this button is left open, so the key is repeated instead of
  // counted.
  await reach(device, 'down', 'Delete Profile');
  await device.keys('select');
  await isForm('Cancel');

  // Returning early ends the walk as passed; the check for crashes and the clearing up in `walkIn`
  // still follow.
  if (device.settings.CUSTOMER_KEY !== 'wexa') return; // the others know no links to titles
  device.openLink('vexlink://movie/ember-season');
  await device.focuses(/play|watch/i);
  await device.keys('select');
  // The press on play leads to this form in place of the film.
  await isForm('Restricted Content on This Profile');
});

walk('leads from an empty list to a title, and to the list that holds it', 'tom@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await reach(device, 'left', 'Home');
  // Six presses from Home: Series, Films, Sport, News, Categories, My List.
  await device.keys('down down down down down down', 'My List');
  // An empty list has one thing to offer, a button that leads to the start page.
  await device.keys('select', 'Explore');
  await isWhole(device);
  await device.keys('select', 'The Last Night Ferry');

  await device.keys('select', /play|watch/i);
  // The button stands below play in one edition and beside it in the others.
  await reach(device, device.settings.CUSTOMER_KEY === 'wexa' ? 'down' : 'right', 'MY LIST');
  await device.keys('select');
  await device.keys('back', 'The Last Night Ferry');
  await reach(device, 'left', 'My List');
  // The same item that led to Explore before now opens on the title just added.
  await device.keys('select', 'The Last Night Ferry');
  await isWhole(device);
  await reach(device, 'left', 'My List');

  await device.keys('right', 'The Last Night Ferry');
  await device.keys('select', /play|watch/i);
  await device.keys('select');
  await device.plays('the-last-night-ferry');
  await end(device);
  // After a film the focus is on the title proposed next, where the series above had its next
  // episode.
  await device.focuses('Border Weather');
});
