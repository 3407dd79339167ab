import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import { hold } from '../steps';
import { failureOf, type PlayerStage, position, raisePlayer, reportsOf, start, statesOf, within } from './stage';

const PROTECTED = 'nine-minutes-to-amber';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
});
beforeEach(async () => {
  await stage.client.control('reset', {});
  await stage.client.control('settings', { filmSeconds: 60 });
  page = await stage.open();
});
afterEach(() => page?.context().close());
afterAll(() => stage?.close());

it('plays a protected film with its states, from a start position over a seek to its end', async () => {
  await start(page, PROTECTED, { playbackProperties: { initialStartTimeMillis: 20_000 } });
  await within(() => position(page)).toBeGreaterThan(20_500);
  expect(await statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED']);
  expect(await page.evaluate(() => window.stage.video().videoWidth)).toBeGreaterThan(0);

  await page.evaluate(() => window.stage.player.seek(58_000));
  await within(async () => (await reportsOf(page)).some(([name]) => name === 'onStreamEnd')).toBe(true);
  const reports = await reportsOf(page);
  const seeking = reports.findIndex(([, , , state]) => state === 'ACTIVE');
  expect(reports.findIndex(([name], index) => index > seeking && name === 'onProgressUpdate')).toBeGreaterThan(0);
  // A pause behind the end would call it off.
  expect(await statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED', 'LOADED']);
  expect(reports.findIndex(([name]) => name === 'onStreamEnd')).toBeGreaterThan(
    reports.findLastIndex(([, state]) => state === 'STARTED'),
  );
});

it('takes over the element of the last film as if it were new, and keeps it from whoever still steers that film', async () => {
  const FREE = 'the-last-night-ferry';
  const look = () =>
    page.evaluate(() => {
      const video = window.stage.video();
      const names = video.getAttributeNames().filter((name) => name !== 'src');
      const attributes = names.map((name) => `${name}=${video.getAttribute(name)}`);
      const { muted, paused, mediaKeys, textTracks } = video;
      return [...attributes.sort(), muted, paused, mediaKeys, textTracks.length];
    });
  const plays = () => within(() => position(page)).toBeGreaterThan(500);
  await start(page, FREE);
  await plays();
  const asNew = await look();
  const element = await page.evaluateHandle(() => window.stage.video());

  await start(page, PROTECTED, { repeatPlaybackOnStreamEnd: true, shouldSupportPIP: true });
  await plays();
  const last = await page.evaluateHandle(async () => {
    const { player, show } = window.stage;
    show({ playerID: player.getNativeID(), zoomed: true });
    await player.setSubtitleTextStyle({ subtitleFontSize: 40 });
    await player.muteAudio(true);
    return player;
  });
  expect(await look()).not.toEqual(asNew);

  await start(page, FREE);
  await last.evaluate(async (player) => {
    await player.muteAudio(true);
    await player.seek(50_000);
    await player.pause();
    await player.dispose();
  });
  await plays();
  expect(await look()).toEqual(asNew);
  expect(await position(page)).toBeLessThan(30_000);
  expect(await element.evaluate((video) => video === window.stage.video())).toBe(true);
});

it('begins where the viewer went while the film was loading', async () => {
  const release = await hold(page, '**/media/*/piece/**');
  const loading = page.waitForRequest('**/media/*/piece/**');
  await start(page, PROTECTED, { playbackProperties: { initialStartTimeMillis: 10_000 } });
  await loading;
  await page.evaluate(() => window.stage.player.seek(30_000));
  release();
  await within(() => position(page)).toBeGreaterThan(30_500);
  expect((await statesOf(page)).slice(0, 3)).toEqual(['LOADING', 'LOADED', 'STARTED']);
});

it('gives a film its whole time to load, however long the engine has taken', async () => {
  await page.clock.install();
  await page.route(/shaka/, async (route) => {
    await page.clock.runFor(12_000);
    await route.continue();
  });
  await start(page, PROTECTED, { loadMediaTimeout: 10 });
  await within(() => statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED']);
});

it('asks once more for a licence of which only a part arrived', async () => {
  await stage.client.control('fail', { path: '/player/license/key', body: '{"keys":[{"k', count: 1 });
  await start(page, PROTECTED);
  await within(() => statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED']);
});

it('renews a licence that has run out, and says why when there is none', async () => {
  await stage.client.control('settings', { licenseTokenSeconds: 0 });
  await start(page, PROTECTED);
  const refusal = { hexErrorCode: '400205', httpStatusCode: 403, internalError: { errorCode: 403 } };
  await within(() => failureOf(page)).toMatchObject(refusal);
  expect(await statesOf(page)).toEqual(['LOADING']);

  // The token of the authorisation is too old, the renewed one is good.
  const asset = await page.evaluate((id) => window.stage.authorize({ mediaID: id }), PROTECTED);
  await stage.client.control('settings', { licenseTokenSeconds: 600 });
  await page.evaluate(async (config) => (await window.stage.open(config)).play(), asset);
  await within(() => statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED']);
});
