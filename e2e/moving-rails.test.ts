import type { Page, Route } from 'playwright-core';
import { expect, it } from 'vitest';
import { holdClock, pass, passUntil } from './clock';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { card, press, pressOn, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();

const HERO_PERIOD_MS = 5000;
const MINUTE_MS = 60_000;

/** The home page of a viewer whose clock the test can move on. */
async function visit(): Promise<Page> {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  const page = await stage.open({ context });
  await shown(page, 'Continue Watching').waitFor();
  return page;
}

/** The title of the banner in the middle of the hero, whose banners are the largest cards; none between two of them. */
const banner = (page: Page) =>
  page.evaluate(() => {
    const isInTheMiddle = (card: Element) => {
      const { left, right, top, height } = card.getBoundingClientRect();
      return height > 300 && top > 0 && left < innerWidth / 2 && right > innerWidth / 2;
    };
    return [...document.querySelectorAll('[role="link"]')].find(isInTheMiddle)?.getAttribute('aria-label');
  });

it('moves the hero by itself, round and round, but not under a finger nor out of view', async () => {
  const page = await visit();
  await expect.poll(() => banner(page)).toBeTruthy();
  const first = await banner(page);
  const seen = new Set([first]);
  const next = async () => {
    const last = await banner(page);
    let title = last;
    // In steps, so that no banner is missed. While the row moves, the gap between two may be in the middle.
    const hasMoved = async () => {
      title = await banner(page);
      return title && title !== last;
    };
    await passUntil(page, hasMoved, HERO_PERIOD_MS / 10);
    return title;
  };
  for (let title = await next(); title !== first; title = await next()) {
    expect(seen).not.toContain(title);
    seen.add(title);
  }
  expect(seen.size).toBe(7);

  // Long enough for several banners.
  const rest = () => pass(page, 4 * HERO_PERIOD_MS);
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x: 200, y: 300 }]);
  await rest();
  expect(await banner(page)).toBe(first);
  // A finger that moves doesn't press.
  await touch('touchMove', [{ x: 200, y: 260 }]);
  await touch('touchEnd', []);
  const second = await next();
  // Nor does a mouse that drags.
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(140, 300);
  await page.mouse.up();

  await page.mouse.move(200, 700);
  const bannerAfter = async (distance: number) => {
    await page.mouse.wheel(0, distance);
    return banner(page);
  };
  await expect.poll(() => bannerAfter(1500)).not.toBe(second);
  await rest();
  await expect.poll(() => bannerAfter(-1500)).toBe(second);
});

it('changes a live card once its programme has ended, and asks nothing behind another tab', async () => {
  const page = await visit();
  const asked = async () => (await stage.control<unknown[]>('requests?path=/cp/content/airing/live')).length;
  /** Title and times of each programme, in the order of the channels. */
  const onNow = async () => {
    const [, rail] = (await page.locator('#root').innerText()).split(/On now|Live and up next/);
    return rail.match(/\S.*\n+\S.*/g) ?? [];
  };
  let passed = 0;
  const goOn = async (minutes: number) => {
    passed += minutes * MINUTE_MS;
    // The service is a little ahead: of a programme that still ran there the page would ask once more.
    await stage.control('settings', { clockOffsetMs: passed + 10_000 });
    await pass(page, minutes * MINUTE_MS, 20_000);
  };
  // One channel's programme ends within two minutes. At some times of the day others end in the third.
  await shown(page, 'On now').waitFor();
  const before = await onNow();
  await goOn(3);
  await expect.poll(onNow).not.toEqual(before);
  const countChanges = async () => (await onNow()).filter((programme, channel) => programme !== before[channel]).length;
  await expect.poll(async () => (await countChanges()) - (await asked())).toBeGreaterThanOrEqual(0);
  const requests = await asked();
  expect(requests).toBeGreaterThan(0);

  await press(page, 'More');
  await goOn(180);
  expect(await asked()).toBe(requests);
  await press(page, 'Home');
  await expect.poll(asked).toBe(requests + 1);
});

/** How often the storefront was read, not counting the further pages of a tab. */
const read = async () => {
  const path = '/cp/catalog/storefront/landingscreen';
  const requests = await stage.control<{ query: { tid?: string } }[]>(`requests?path=${path}`);
  return requests.filter(({ query }) => !query.tid).length;
};

it('reads a storefront that is some hours old again on return, and keeps its place', async () => {
  const page = await visit();
  const rail = page.getByText('On now', { exact: true }).first();
  await rail.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  /** Where the page and each of its rails stand. */
  const place = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('div')].map(({ scrollLeft, scrollTop }) => scrollLeft + scrollTop).filter(Boolean),
    );
  const box = await rail.boundingBox();
  await page.mouse.move(200, (box?.y ?? 0) + 80);
  await page.mouse.wheel(150, 0);
  const reads = await read();
  await press(page, 'More');
  await pass(page, 4 * 60 * MINUTE_MS, 20 * MINUTE_MS);
  expect(await read()).toBe(reads);
  const before = await place();
  // The connection comes back a moment after the viewer.
  const lose = async (route: Route) => {
    await page.context().setOffline(true);
    await page.waitForFunction(() => !navigator.onLine);
    await route.abort();
  };
  await page.route('**/landingscreen*', lose, { times: 1 });
  await press(page, 'Home');
  await shown(page, 'TRY AGAIN').waitFor();
  await page.context().setOffline(false);
  await expect.poll(read).toBeGreaterThan(reads);
  await pass(page, 1000);
  expect(await place()).toEqual(before);
});

it('tells measurement which tab is in front, also after the storefront was read again', async () => {
  const page = await visit();
  await press(page, 'Series');
  const reads = await read();
  await pass(page, 4 * 60 * MINUTE_MS, 20 * MINUTE_MS);
  expect(await read()).toBeGreaterThan(reads);
  await pressOn(card(page, 'Seven Harbour Lights'));
  const opened = async () => {
    const events = await stage.control<{ event: string; attributes: { tabName: string } }[]>('events');
    return events.find(({ event }) => event === 'VIEW_CONTENT_DETAILS')?.attributes.tabName;
  };
  await expect.poll(opened).toBe('Series');
});

it('keeps a television current that stays on for hours, and the focus on its card', async () => {
  await holdBanners(stage);
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context);
  await holdClock(context);
  const page = await stage.open({ context, device: 'tv' });
  const cards = (rail: string) => page.locator(`[id^="cell-${rail}"] [aria-label]`);
  const titles = (rail: string) => cards(rail).evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')));
  await focuses(page, 'The Last Night Ferry');
  await shown(page, 'Continue Watching').waitFor();
  await remote(page, 'Down Down Right');
  await cards('home-on-now').nth(1).waitFor();
  const [, second] = await titles('home-on-now');
  await focuses(page, String(second));
  const events = await titles('home-live');
  const reads = await read();

  const HOURS = 9;
  await stage.control('settings', { clockOffsetMs: HOURS * 60 * MINUTE_MS });
  await pass(page, HOURS * 60 * MINUTE_MS, 10 * MINUTE_MS);
  expect(await read()).toBeGreaterThan(reads);
  await expect.poll(() => titles('home-live')).not.toEqual(events);
  await expect.poll(async () => (await titles('home-on-now'))[1]).not.toBe(second);
  await focuses(page, String((await titles('home-on-now'))[1]));
});

it('keeps the page of a tab in its place, whatever gets the focus in the page beside it', async () => {
  const page = await visit();
  await press(page, 'Series');
  const rail = page.getByText('Everyone is watching', { exact: true });
  await rail.waitFor();
  await press(page, 'Home');
  const left = async () => (await page.getByText('Continue Watching', { exact: true }).first().boundingBox())?.x;
  await expect.poll(left).toBe(16);
  await rail.evaluate((element) => element.scrollIntoView());
  expect(await left()).toBe(16);
});
