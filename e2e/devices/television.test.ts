/*
 * Walks through the banners, rails and menu of a television, on every pairing of system and
 * edition listed in `TELEVISIONS`. `walk` registers one test per pairing, with services and a
 * device of its own, so that walks running at the same time don't disturb each other. Within a
 * walk the presses build on one another, and `reach` stands in for `keys` where the page may not
 * be ready for the first press.
 */
import { expect, it, vi } from 'vitest';
import { startServices } from '../../services/server';
import type { NativeCatalogRail } from '../../src/platform/native';
import { controlOf } from '../harness';
import { Device } from './device';

const DAY_MS = 24 * 3_600_000;
/**
 * Two systems by four editions give eight pairs, and so eight tests per walk. `flatMap` keeps the
 * pairs in one flat list, whose entries are spread over the two parameters of the test.
 */
const TELEVISIONS = (['android', 'ios'] as const).flatMap((system) =>
  ['wexa', 'zirvo', 'vy', 'brel'].map((edition) => [system, edition] as const),
);

/** Walks over a television of each system and edition, whose viewer has signed in before. */
const walk = (name: string, viewer: string, way: (device: Device) => Promise<void>) =>
  it.concurrent.each(TELEVISIONS)(`${name} on %s in the edition %s`, async (system, edition) => {
    // Ports and stored state are not shared, which the concurrent tests rely on.
    const services = await startServices({ quiet: true });
    // Banners that move by themselves would take a press for the next one.
    await controlOf(services.url)('settings', { config: { heroAutoScrollDelay: DAY_MS } });
    const device = new Device(services.url, system, true, { CUSTOMER_KEY: edition });
    try {
      // Comes before the launch, so that the application starts with a session and opens on the
      // banners.
      await device.signIn(viewer);
      device.launch();
      await way(device);
      expect(device.crashes).toEqual([]);
    } finally {
      // Also runs when the walk fails, so no device or server outlives its test.
      device.turnOff();
      await services.close();
    }
  });

/** Whatever is in the picture can be reached, as soon as the page is there. */
const isWhole = (device: Device) => vi.waitFor(() => expect(device.unreachable).toEqual([]), 15_000);

/** Presses a key until it leads there: something may still be on its way, or the page may not have told the menu of it. */
const reach = (device: Device, key: string, stop: string) =>
  vi.waitFor(async () => {
    // The press comes before the check, so the key is sent at least once, even if the focus is
    // there already. A failed check throws, and the wait then presses again.
    await device.keys(key);
    expect(device.focused).toBe(stop);
  }, 15_000);

/**
 * Names the first card of a rail, where `down` is expected to lead.
 */
const titleOf = ({ resources }: NativeCatalogRail) =>
  (resources[0].originalResource as { lon: { n: string }[] }).lon[0].n;

walk('leads over all banners and rails, and back', 'ana@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await device.keys('right', 'Border Weather');
  await isWhole(device);
  await device.keys('right right right right right', 'Tern Island');
  await device.keys('right', 'The Last Night Ferry');

  // The viewer's own come later.
  const rails = await device.until('all rails', () => {
    const drawn = device.viewsOf('RNCatalogView')[0].props.data as NativeCatalogRail[];
    return drawn.some(({ title }) => title === 'Continue Watching') && Array.from(drawn);
  });
  // The first press leads from the banner to the first rail, so there are as many presses as
  // rails.
  for (const rail of rails) {
    await device.keys('down');
    expect(device.focused).toBe(titleOf(rail));
  }
  await isWhole(device);
  await device.keys('right');
  // As many presses as there are rails: with five, `up` and four more lead from the last rail past
  // the first to the banner.
  await device.keys(`up${' up'.repeat(rails.length - 1)}`, 'The Last Night Ferry');
  await reach(device, 'left', 'Home');
  await device.keys('right', 'The Last Night Ferry');
});

walk('leads into each page of the menu, and back', 'ana@example.com', async (device) => {
  await device.focuses('The Last Night Ferry');
  await reach(device, 'left', 'Home');
  await device.keys('up', 'Search');
  await device.keys('select');
  await reach(device, 'down', 'Seven Harbour Lights');
  await isWhole(device);
  await device.keys('back', 'The Last Night Ferry');
  await reach(device, 'left', 'Search');
  await device.keys('down', 'Home');

  // Follows the order of the menu, as one `down` has to lead to the next item.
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
    // More is left open, because the next loop goes on inside its page.
    if (item !== 'More') await reach(device, 'left', item);
  }
  // Back returns the focus to the item, from which `down` leads to the next. Sign Out is not
  // confirmed, so the session stays.
  for (const [item, first] of [
    ['Manage Profiles', 'Ana'],
    ['Settings', 'Want to delete your account?'],
    ['Help', 'Frequently Asked Questions'],
    ['Sign Out', /^YES/],
  ] as const) {
    await device.keys('down', item);
    await device.keys('select', first);
    await device.keys('down');
    await isWhole(device);
    await device.keys('back', item);
  }

  // Back skips Categories and My List, though they were opened after News.
  await device.keys('back', 'Island votes on its first bridge');
  await device.keys('back', 'The Last Night Ferry');
  // Shows that the presses so far stayed inside the application and that the next one is what
  // leaves it.
  expect(device.remote.hasLeft).toBe(false);
  await device.keys('back');
  expect(device.remote.hasLeft).toBe(true);
});
