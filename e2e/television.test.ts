import type { Page, Route } from 'playwright-core';
import { expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { SIZES } from './harness';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { card, hold, rests, routeOf, shown } from './steps';

const stage = provideStage();

/** What boxes of their own see of a television. */
const HALF = { width: 960, height: 540 };
const WINDOWS = [HALF, { width: 1280, height: 720 }, { width: 1366, height: 768 }, { width: 3840, height: 2160 }];

/** From the first start to the storefront; the account is known on another device. */
async function signIn(system: string, size = SIZES.tv): Promise<Page> {
  const page = await stage.blank('tv');
  await page.setViewportSize(size);
  await holdClock(page.context());
  await page.goto(`${stage.application}/?device=tv&system=${system}`);
  await focuses(page, 'SIGN IN WITH QR CODE');
  await remote(page, 'Enter');
  const code = await page
    .getByTestId('activation-code')
    .filter({ hasText: /^\d{6}$/ })
    .textContent();
  await stage.control('activate', { code, email: 'ana@example.com' });
  await pass(page, 10_000); // until the television asks again
  await focuses(page, 'Ana');
  await remote(page, 'Enter', 'The Last Night Ferry');
  return page;
}

/** Where the menu, a banner and a rail are, in parts of the window. */
async function places(page: Page): Promise<number[]> {
  const { width, height } = page.viewportSize() ?? SIZES.tv;
  const things = [shown(page, 'Films'), card(page, 'The Last Night Ferry'), shown(page, 'Continue Watching')];
  const boxes = await Promise.all(things.map((thing) => thing.boundingBox()));
  return boxes.flatMap((box) => (box ? [box.x / width, box.y / height, box.width / width, box.height / height] : []));
}

/** Puts more seasons before those of a series than a television has room for. */
async function addSeasons(route: Route) {
  const response = await route.fetch();
  const reply = await response.json();
  const others = Array.from({ length: 12 }, (_, index) => ({
    ...reply.data[0],
    id: `other-${index}`,
    snum: index + 6,
  }));
  await route.fulfill({ response, json: { ...reply, data: [...others, ...reply.data] } });
}

it.each([
  ['ios', SIZES.tv],
  ['android', HALF],
])('leads a remote control the whole way to a season and back on %s', async (system, size) => {
  await holdBanners(stage);
  const page = await signIn(system, size);

  // The menu opens at the page shown, and gives the focus back to the card that it came from.
  await remote(page, 'Left', 'Home');
  await remote(page, 'Right', 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down', 'Films');
  await remote(page, 'Enter', 'Signals from Nobody');

  // However fast the keys come, each moves the focus by one card.
  await remote(page, 'Down', 'The Last Night Ferry');
  await remote(page, 'Right Right Right Right', 'The Wednesday Arsonists');
  await remote(page, 'Down Right Up', 'The Wednesday Arsonists');
  await remote(page, 'Right Right Right Right Right Right', 'See all');

  // The full list, and back to the card that led there.
  await remote(page, 'Enter', 'The Last Night Ferry');
  await remote(page, 'Right', /^(?!The Last Night Ferry)./);
  await remote(page, 'Escape', 'See all');

  // The menu comes after the first card, at the page shown.
  await remote(page, `Left${' Left'.repeat(9)}`, 'The Last Night Ferry');
  await remote(page, 'Left', 'Films');
  await remote(page, 'Up', 'Series');
  await remote(page, 'Enter', 'Seven Harbour Lights');

  // A title, its second season, and back to the button, to the card and to the menu. What the viewer has begun comes a
  // moment after the other rails.
  await shown(page, 'Continue Watching').waitFor();
  await page.route('**/seasons?*', addSeasons);
  await remote(page, 'Down', 'The Chandler');
  await remote(page, 'Down Right Right', 'Tern Island');
  await remote(page, 'Enter', 'PLAY S3 E2');
  await remote(page, 'Down', 'EPISODES & TRAILERS');
  await remote(page, 'Enter', 'Cousins');
  const isInSight = async () => {
    const { y = size.height } = (await shown(page, 'SEASON 3').boundingBox()) ?? {};
    return y > 0 && y < size.height;
  };
  await expect.poll(isInSight).toBe(true);
  await remote(page, 'Up', 'Cousins'); // nothing is above it
  await remote(page, 'Left', 'SEASON 3');
  await remote(page, 'Up', 'SEASON 2');
  const answer = await hold(page, '**/episodes?*');
  await remote(page, 'Enter');
  await shown(page, 'Cousins').waitFor({ state: 'detached' });
  await focuses(page, 'SEASON 2');
  answer();
  await focuses(page, 'Return Ticket');
  await remote(page, 'Escape', 'EPISODES & TRAILERS');
  await remote(page, 'Escape', 'Tern Island');
  await remote(page, 'Left Left', 'Seven Harbour Lights');
  await remote(page, 'Left', 'Series');
  await remote(page, 'Escape', 'Seven Harbour Lights');

  // Back leads from any storefront to the first one.
  await remote(page, 'Escape', 'The Last Night Ferry');
  expect(routeOf(page)).toBe('Home');

  // The picture is the same in every window, and a pointer meets what it shows.
  await remote(page, 'Left', 'Series');
  await page.setViewportSize(SIZES.tv);
  await rests(shown(page, 'Films'));
  const asDesigned = (await places(page)).map((part) => expect.closeTo(part, 2));
  expect(asDesigned).toHaveLength(12);
  for (const other of WINDOWS) {
    await page.setViewportSize(other);
    await expect.poll(() => places(page)).toEqual(asDesigned);
  }
  await shown(page, 'Films').click();
  await focuses(page, 'Signals from Nobody');
});

it('moves from banner to banner by itself while the hero has the focus', async () => {
  const page = await signIn('ios');
  await focuses(page, 'Border Weather');
});
