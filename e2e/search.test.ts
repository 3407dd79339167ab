import type { Locator, Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { provideStage } from './stage';
import { drawFinger, press, pressOn, reaches, scrolledBy, shown, turn } from './steps';
import { signIn } from './storage';

const stage = provideStage();

async function openSearch(device: 'phone' | 'tablet' = 'phone', prepare?: (page: Page) => Promise<unknown>) {
  const context = (await stage.blank(device)).context();
  await signIn(stage, context);
  await holdClock(context);
  if (prepare) await prepare(await context.newPage());
  const page = await stage.open({ context, device });
  await reaches(page, 'Home');
  await pressOn(page.getByLabel('Search').last());
  await reaches(page, 'Search');
  await shown(page, 'Popular Searches').waitFor();
  await page.waitForFunction(() => document.activeElement?.matches('input')); // ready for the first letter
  return page;
}
const searches = async () =>
  (await stage.control<{ query: Record<string, string> }[]>('requests?path=/cp/content/search')).map(
    ({ query }) => query,
  );

describe.each(['phone', 'tablet'] as const)('search on a %s', (device) => {
  it('finds titles by kind, remembers what was opened, and says when there is nothing', async () => {
    const page = await openSearch(device);
    // Sent at once: on a busy machine there would be pauses between the letters, each with a search of its own.
    await Promise.all([...'ferry'].map((letter) => page.keyboard.press(letter)));
    await shown(page, 'The Last Night Ferry').last().waitFor();
    expect(await searches()).toHaveLength(1);
    // The viewer may not have finished typing.
    const field = page.getByPlaceholder(/^Search/);
    const isTyping = () => field.evaluate((input) => input === document.activeElement);
    expect(await isTyping()).toBe(true);
    await press(page, 'Movies');
    await expect.poll(async () => (await searches()).length).toBe(2);
    expect((await searches())[1]).toMatchObject({ term: 'ferry', pageNumber: '1', pageSize: '15' });
    await press(page, 'All');
    expect(await searches()).toHaveLength(2);

    await press(page, 'The Last Night Ferry');
    await page.waitForURL((url) => url.pathname !== '/Search');
    await page.goBack();
    await reaches(page, 'Search');
    await page.getByLabel('Clear').click();
    expect(await isTyping()).toBe(true);
    await shown(page, 'Recent Searches').waitFor();
    await press(page, 'The Last Night Ferry');
    await shown(page, 'Movies').waitFor();

    await page.getByPlaceholder(/^Search/).fill('the');
    /** How often a page of what "the" finds was asked for: lists go on by themselves where there's room. */
    const asked = async (pageNumber: string) =>
      (await searches()).filter((query) => query.term === 'the' && query.pageNumber === pageNumber).length;
    await expect.poll(() => asked('1')).toBe(1);
    await shown(page, 'Movies').waitFor();
    await page.mouse.move(200, 600);
    const scroll = () => page.mouse.wheel(0, 3000);
    await expect.poll(async () => scroll().then(() => asked('2'))).toBe(1);

    await press(page, 'Movies');
    await expect.poll(() => asked('1')).toBe(2);
    await page.getByPlaceholder(/^Search/).fill('qqqq');
    await shown(page, 'No Results').waitFor();
    expect((await searches()).filter(({ term }) => term === 'qqqq')).toHaveLength(1);
    await shown(page, 'Why not try one of these shows instead?').waitFor();

    await page.getByLabel('Clear').click();
    await press(page, 'Clear All');
    await page.reload();
    await shown(page, 'Popular Searches').waitFor();
    expect(await shown(page, 'Recent Searches').count()).toBe(0);

    // More is suggested as the viewer gets there, not all at once.
    const suggested = () => stage.control<unknown[]>('requests?path=/cp/recommendation/gateway/popular');
    await page.waitForLoadState('networkidle');
    const before = (await suggested()).length;
    await expect.poll(async () => scroll().then(async () => (await suggested()).length)).toBeGreaterThan(before);

    const heading = shown(page, 'Popular Searches');
    await expect.poll(() => drawFinger(page, 200, 80, 380).then(() => scrolledBy(heading))).toBe(0);
    // A phone's page stands as a column on a screen held sideways, and thumbs beside it.
    if (device === 'tablet') return;
    await turn(page);
    await expect.poll(() => drawFinger(page, 50, 380, 80).then(() => scrolledBy(heading))).toBeGreaterThan(0);
    // A keyboard takes most of the height there. What is typed can be read all the same.
    await page.setViewportSize({ width: 917, height: 160 });
    const sizeIn = (text: Locator) => text.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize));
    await expect.poll(() => sizeIn(heading)).toBeLessThan(12);
    expect(await sizeIn(field)).toBe(16);
  });
});

it('shows titles behind a pass as large as all others, and a 404 as no results', async () => {
  const page = await openSearch();
  const cards = page.getByRole('link').filter({ visible: true });
  await cards.nth(8).waitFor();
  const sizes = await cards.evaluateAll((all) =>
    all.map((one) => [one.clientWidth + 2 * one.clientLeft, one.clientHeight + 2 * one.clientTop].join()),
  );
  expect([...new Set(sizes)]).toHaveLength(1);

  await stage.control('fail', { path: '/cp/content/search', status: 404 });
  await page.keyboard.type('ferry');
  await shown(page, 'No Results').waitFor();
});

it('searches again by itself after a failure, behind the placeholder', async () => {
  const page = await openSearch();
  await stage.control('fail', { path: '/cp/content/search', status: 503, count: 1 });
  await page.keyboard.type('ferry');
  await page.getByTestId('shimmer').first().waitFor();
  await shown(page, 'The Last Night Ferry').last().waitFor();
});

/** A recogniser that hears what the test says. */
const hearing = (page: Page) =>
  page.context().addInitScript(() => {
    class Recognition extends EventTarget {
      start() {
        (window as unknown as { say: unknown }).say = (transcript: string) =>
          this.dispatchEvent(
            Object.assign(new Event('result'), {
              resultIndex: 0,
              results: [Object.assign([{ transcript }], { isFinal: true })],
            }),
          );
        setTimeout(() => this.dispatchEvent(new Event('start')));
      }
      stop() {
        delete (window as unknown as { say?: unknown }).say;
      }
      abort() {
        this.stop();
      }
    }
    Object.assign(window, { SpeechRecognition: Recognition, webkitSpeechRecognition: Recognition });
  });

it('searches for what was said, offers another try, and explains a refused microphone', async () => {
  const page = await openSearch('phone', async (first) => {
    await hearing(first);
    await first.context().grantPermissions(['microphone', 'notifications']);
  });
  await pressOn(page.getByLabel('Voice search'));
  await shown(page, 'Listening...').waitFor();
  await pass(page, 10_000); // nobody says anything
  await shown(page, 'Tap microphone to try again').waitFor();
  await page.getByTestId('Mic').last().click();
  await shown(page, 'Listening...').waitFor();
  await page.waitForFunction(() => 'say' in window); // the page says that it listens a little earlier
  await page.evaluate(() => (window as unknown as { say(text: string): void }).say('night ferry'));
  await shown(page, 'The Last Night Ferry').last().waitFor();

  await page.getByLabel('Clear').click();
  await page.context().clearPermissions();
  await page.getByLabel('Voice search').click();
  await shown(page, 'Voice Search Unavailable').waitFor();
  expect(await shown(page, 'Open Settings').count()).toBe(0); // a browser's are out of reach
  await press(page, 'Not now');
  await shown(page, 'Popular Searches').waitFor();
});
