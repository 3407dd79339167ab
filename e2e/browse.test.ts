import type { Locator, Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { card, press, rests, shown, turn } from './steps';
import { signIn } from './storage';

const MINUTE_MS = 60_000;

const stage = provideStage();

interface SeenRequest {
  path: string;
  query: Record<string, string>;
  status: number;
}
const requestsTo = async (path: string) => stage.control<SeenRequest[]>(`requests?path=${path}`);

/** The home page of a signed-in viewer. */
async function visit(device: keyof typeof SIZES = 'phone', path = '/') {
  const context = (await stage.blank(device)).context();
  await signIn(stage, context);
  const page = await stage.open({ context, device, path });
  return page;
}
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const text = (page: Page, value: string) => page.getByText(value, { exact: true });
const wheel = async (page: Page, distance: number) => {
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, distance);
};
/** Turns the wheel until a text is in view. */
async function scrollTo(page: Page, value: string) {
  await expect
    .poll(
      async () => {
        const box = await text(page, value)
          .first()
          .boundingBox({ timeout: 200 })
          .catch(() => null);
        if (box && box.y > 60 && box.y < 700) return true;
        await wheel(page, box && box.y < 60 ? -200 : 400);
        return false;
      },
      { timeout: 30_000, interval: 150 },
    )
    .toBe(true);
  const found = text(page, value).first();
  await rests(found); // the wheel's last turn may still be moving it
  return found;
}

describe.each(['phone', 'tablet'] as const)('the home page of a %s', (device) => {
  it('has its main tabs, its storefront tabs, and personal rails', async () => {
    const page = await visit(device);
    await text(page, 'Continue Watching').waitFor();
    for (const name of ['My List', 'Categories', 'Channels', 'More', 'Series', 'Films', 'Sport', 'News']) {
      await tab(page, name).waitFor();
    }
    await tab(page, 'Categories').click();
    await text(page, 'Genres').waitFor();
    await tab(page, 'Home').last().click();
    await text(page, 'Continue Watching').waitFor();
  });

  it('makes room while the viewer goes down, and comes back with the first move up, or with the focus', async () => {
    const page = await visit(device);
    await text(page, 'Continue Watching').waitFor();
    const topAfter = async (distance: number) => {
      await wheel(page, distance);
      return (await page.getByTestId('header-logo').boundingBox())?.y ?? 0;
    };
    const rail = async () => (await text(page, 'On now').first().boundingBox())?.y ?? 0;
    const before = await rail();
    await expect.poll(() => topAfter(300)).toBeLessThan(-10);
    await expect.poll(() => topAfter(-40)).toBeGreaterThanOrEqual(0);
    expect(await rail()).toBeLessThan(before - 100); // far from the top of the page

    await expect.poll(() => topAfter(300)).toBeLessThan(-10);
    const logo = page.getByTestId('header-logo');
    const topInFocus = async () => {
      await logo.blur();
      await logo.focus();
      return (await logo.boundingBox())?.y;
    };
    await expect.poll(topInFocus).toBeGreaterThanOrEqual(0);
  });
});

it('keeps a placeholder until the picture has covered it', async () => {
  const page = await visit();
  await page.addInitScript(() => {
    const bare: string[] = [];
    const watch = () => {
      for (const picture of document.querySelectorAll('[data-testid="ResourceImage"]')) {
        const { backgroundColor } = getComputedStyle(picture.parentElement ?? picture);
        const { opacity } = getComputedStyle(picture);
        if (Number(opacity) < 1 && backgroundColor === 'rgba(0, 0, 0, 0)') bare.push(opacity);
      }
      requestAnimationFrame(watch);
    };
    watch();
    Object.assign(window, { bare });
  });
  await page.reload();
  const picture = card(page, 'The Chandler').getByTestId('ResourceImage');
  await expect.poll(() => picture.evaluate((element) => getComputedStyle(element).opacity)).toBe('1');
  expect(await page.evaluate(() => (window as unknown as { bare: string[] }).bare)).toEqual([]);
});

it('asks for pictures as sharp as the screen', async () => {
  const context = (await stage.blank('phone', 3)).context();
  await signIn(stage, context);
  const page = await stage.open({ context });
  const picture = card(page, 'The Chandler').locator('img');
  const { width = 0 } = (await picture.boundingBox()) ?? {};
  const pixelsPerPoint = async () =>
    (await requestsTo('/img/image/harbour-lights-s1e2')).map(({ query }) => (Number(query.width) / width).toFixed(1));
  await expect.poll(pixelsPerPoint).toEqual(['3.0']);
});

it('pages a storefront tab to its end, once', async () => {
  const page = await visit();
  await tab(page, 'Series').click();
  await scrollTo(page, 'All series from A to Z');
  await wheel(page, 3000);
  const pagesOf = async (name: string) =>
    (await requestsTo('/cp/catalog/storefront/landingscreen'))
      .filter(({ query }) => query.tid === name)
      .map(({ query }) => query.cPageNumber);
  // what is asked for next comes after whatever the end of the list has asked for
  await tab(page, 'Categories').click();
  await text(page, 'Genres').waitFor();
  expect(await pagesOf('series')).toEqual(['1', '2', '3']);
});

it('asks again for what failed, be it the storefront or one of its tabs, and shows placeholders until then', async () => {
  const landing = '/cp/catalog/storefront/landingscreen';
  await stage.control('fail', { path: landing, status: 500, count: 1 });
  await stage.control('fail', { path: landing, status: 200, body: {}, count: 1 });
  const page = await visit();
  await text(page, 'Continue Watching').waitFor();
  await stage.control('fail', { path: landing, match: { tid: 'sport' }, status: 500, count: 1 });
  await tab(page, 'Sport').click();
  const isEmpty = text(page, 'No Content Available').waitFor();
  const isFull = text(page, 'Watch again').waitFor();
  await Promise.race([isFull, isEmpty.then(() => expect.unreachable('The tab says that it has nothing'))]);
});

it('opens a main tab by its address', async () => {
  const page = await visit('phone', '/Categories');
  await text(page, 'Genres').waitFor();
});

it('finds the home page as it was left, and goes to its top with a second press', async () => {
  const page = await visit();
  await tab(page, 'Films').click();
  await (await scrollTo(page, 'New films')).click();
  await page.getByTestId('back-button').waitFor();
  await tab(page, 'More').click();
  await text(page, 'Sign Out').waitFor();
  const home = tab(page, 'Home').last();
  await home.click();
  await page.getByTestId('back-button').waitFor();
  await page.goBack();
  const isSelected = async (name: string) => (await tab(page, name).first().getAttribute('aria-selected')) === 'true';
  await expect.poll(() => isSelected('Films')).toBe(true);
  await home.click();
  await expect.poll(() => isSelected('Home')).toBe(true);
  await shown(page, 'Continue Watching').waitFor();
});

it('asks for what is on air when a programme has ended, and only while the rail is in front', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  const page = await stage.open({ context });
  const asked = async () => (await requestsTo('/cp/content/airing/live')).length;
  await text(page, 'On now').waitFor();
  await tab(page, 'More').click();
  await text(page, 'Sign Out').waitFor();
  // the programme on one of the channels ends within two minutes
  await stage.control('settings', { clockOffsetMs: 3 * MINUTE_MS });
  await pass(page, 3 * MINUTE_MS, 20_000);
  expect(await asked()).toBe(0);
  await tab(page, 'Home').last().click();
  await expect.poll(asked).toBe(1);
});

it('keeps what is there when the connection is lost, and goes on when it is back', async () => {
  const page = await visit();
  await tab(page, 'Series').click();
  await text(page, 'Everyone is watching').waitFor();
  await page.context().setOffline(true);
  await wheel(page, 2500);
  await wheel(page, 2500);
  expect(await text(page, 'All series from A to Z').count()).toBe(0);
  await page.context().setOffline(false);
  await scrollTo(page, 'All series from A to Z');
});

describe('collections', () => {
  it('open from a see-all link in three pages, and back leads to the place they were opened from', async () => {
    const page = await visit();
    await (await scrollTo(page, 'New this season')).click();
    await page.getByTestId('back-button').waitFor();
    const pages = async () => (await requestsTo('/cp/rail/home-new')).map(({ query }) => query.pageNumber);
    await expect
      .poll(
        async () => {
          await wheel(page, 3000);
          return pages();
        },
        { timeout: 20_000 },
      )
      .toEqual(['1', '2', '3']);
    await wheel(page, 3000);
    await tab(page, 'More').waitFor();
    await page.getByTestId('back-button').click();
    await expect.poll(async () => (await text(page, 'New this season').first().boundingBox())?.y).toBeGreaterThan(60);
    expect(await pages()).toEqual(['1', '2', '3']);
  });

  it('open from a link, with the home page behind them', async () => {
    const page = await visit('phone', '/DeepLinkCollection?collectionNu=island-league&deepLinkType=competition');
    await text(page, 'YOU HAVE ACCESS').waitFor();
    await page.getByTestId('back-button').click();
    await text(page, 'Continue Watching').waitFor();
  });

  it('fit a tablet that is turned', async () => {
    const page = await visit('tablet', '/CollectionsGrid?collectionNu=crime&deepLinkType=category');
    const first = card(page, 'Seven Harbour Lights');
    const fourth = card(page, 'Nine Minutes to Amber');
    const rowOf = async (title: Locator) => (await title.boundingBox())?.y;
    await first.waitFor();
    expect(await rowOf(fourth)).toBeGreaterThan((await rowOf(first)) ?? 0);
    await turn(page);
    await expect.poll(async () => (await rowOf(fourth)) === (await rowOf(first))).toBe(true);
    const { x = 0, width = 0 } = (await fourth.boundingBox()) ?? {};
    expect(x + width).toBeLessThan(SIZES.tablet.height);
  });
});

it('shows another profile its own storefront and nothing of the former one', async () => {
  const page = await visit();
  await text(page, 'Continue Watching').waitFor();
  await tab(page, 'More').click();
  await press(page, 'Mia');
  await text(page, 'Everything for you, Mia').waitFor();
  expect(await page.getByRole('tab').allInnerTexts()).toEqual(['Home', 'My List', 'More']);
  expect(await text(page, 'On now').count()).toBe(0);
  await tab(page, 'More').click();
  expect(await text(page, 'Sign Out').count()).toBe(0);
});

it('keeps the place of personal rails when an earlier profile returns', async () => {
  const page = await visit();
  const place = async () => {
    const rail = shown(page, 'On now');
    await rests(rail);
    return (await rail.boundingBox())?.y;
  };
  await shown(page, 'Continue Watching').waitFor();
  const before = await place();
  await tab(page, 'More').click();
  await press(page, 'Ben');
  await shown(page, 'On now').waitFor();
  await stage.control('fail', { path: '/cp/catalog/user/content', delayMs: 2000 });
  await tab(page, 'More').click();
  await press(page, 'Ana');
  await shown(page, 'On now').waitFor();
  expect(await place()).toBe(before);
});
