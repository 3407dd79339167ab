import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { type PlayerStage, position, raisePlayer, start, statesOf, within } from './stage';

const FILM = 'the-last-night-ferry';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
});
afterEach(() => page?.context().close());
afterAll(() => stage?.close());

it('tells the application of the small window, in which a hidden film goes on, and the next one after it', async () => {
  page = await stage.open();
  await start(page, FILM, { shouldSupportPIP: true });
  await within(() => position(page)).toBeGreaterThan(200);
  await page.evaluate(async () => {
    const { moduleEvents, reports } = window.stage;
    moduleEvents('KsZorPip').addListener('lifecycleEvent', (event) => reports.push(['lifecycleEvent', event]));
    window.stage.requireNativeModule('KsZorPip');
    await window.stage.video().requestPictureInPicture();
    Object.defineProperty(document, 'hidden', { configurable: true, get: () => true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  const before = Number(await position(page));
  await within(() => position(page)).toBeGreaterThan(before + 1000);
  expect(await statesOf(page)).not.toContain('PAUSED');
  const isOpen = () => page.evaluate(() => window.stage.requireNativeModule('KsZorPip').isPIPEnabled?.());
  expect(await isOpen()).toBe(true);
  const events = () =>
    page.evaluate(() => window.stage.reports.filter(([name]) => name === 'lifecycleEvent').map(([, event]) => event));
  expect(await events()).toEqual(['pip_requested']);

  await start(page, 'nine-minutes-to-amber', { shouldSupportPIP: true });
  await within(() => position(page)).toBeGreaterThan(1000);
  expect(await statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED']);
  expect(await isOpen()).toBe(true);
  await page.evaluate(() => document.exitPictureInPicture());
  await within(events).toEqual(['pip_maximize']);
  expect(await isOpen()).toBe(false);

  // Closed between two films, the window says nothing of the next one.
  const openAgain = () =>
    page.evaluate(() =>
      window.stage
        .video()
        .requestPictureInPicture()
        .then(() => {}),
    );
  await openAgain();
  await page.evaluate(async () => {
    await window.stage.player.dispose();
    await document.exitPictureInPicture();
    Reflect.deleteProperty(document, 'hidden'); // back on the page
  });
  await within(events).toEqual(['pip_maximize', 'pip_requested', 'pip_maximize']);

  await start(page, FILM, { shouldSupportPIP: true });
  await within(() => position(page)).toBeGreaterThan(200);
  await openAgain();
  expect(await isOpen()).toBe(true);
  await page.evaluate(() => window.stage.show()); // the viewer leaves
  await within(isOpen).toBe(false);
});

it("shows the film among the system's own controls on iOS, and counts its start in seconds", async () => {
  page = await stage.open('ana@example.com', 'system=ios');
  await page.evaluate(async (id) => {
    const player = await window.stage.open(await window.stage.authorize({ mediaID: id, mediaType: 'HLS' }));
    await player.setPlayerPreference({ initialPlaybackTime: 30, assignRemoteActions: true, skipInterval: '10' });
    await player.setNowPlayingInfo({ title: 'The film' });
    await player.play();
  }, FILM);
  await within(() => position(page)).toBeGreaterThan(30_200);
  expect(await position(page)).toBeLessThan(40_000);
  expect(await page.evaluate(() => navigator.mediaSession.metadata?.title)).toBe('The film');
  expect(await page.evaluate(() => window.stage.video().disablePictureInPicture)).toBe(true);
  expect(await page.evaluate(() => window.stage.player.getUpperBound())).toBeGreaterThan(60);
  await page.evaluate(() => window.stage.player.dispose());
  expect(await page.evaluate(() => navigator.mediaSession.metadata)).toBeNull();
});
