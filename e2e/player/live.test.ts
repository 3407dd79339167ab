import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { type PlayerStage, position, raisePlayer, reportsOf, start, within } from './stage';

const CHANNEL = 'wexa-two';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
});
afterEach(() => page?.context().close());
afterAll(() => stage?.close());

const ask = (question: 'getCurrentWindowDurationMs' | 'getCurrentOffsetFromLiveEdgeMs' | 'getCurrentEpochTimeMs') =>
  page.evaluate((name) => window.stage.player[name](), question);
const picture = () => page.evaluate(() => window.stage.video().currentTime);

it.each(['android', 'ios'])('plays a channel at its edge, goes back in its window and returns (%s)', async (system) => {
  page = await stage.open('ana@example.com', `system=${system}`);
  await start(page, { mediaID: CHANNEL, mediaType: system === 'ios' ? 'HLS' : 'DASH', playbackMode: 'LIVE' });
  await within(picture).toBeGreaterThan(0);
  await within(async () => (await reportsOf(page)).some(([name]) => name === 'onProgressUpdate')).toBe(true);
  const length = Number(await ask('getCurrentWindowDurationMs'));
  expect(length).toBeGreaterThan(60_000);
  expect(await ask('getCurrentOffsetFromLiveEdgeMs')).toBeLessThan(20_000);
  expect(Math.abs(Number(await ask('getCurrentEpochTimeMs')) - Date.now())).toBeLessThan(60_000);

  await page.evaluate(() => window.stage.player.seek(20_000));
  await within(() => position(page)).toBeLessThan(30_000);
  const before = await picture();
  await within(picture).toBeGreaterThan(before + 1);
  expect(Number(await ask('getCurrentOffsetFromLiveEdgeMs'))).toBeGreaterThan(length - 40_000);

  await page.evaluate(() => window.stage.player.seekToLiveEdge());
  await within(() => ask('getCurrentOffsetFromLiveEdgeMs')).toBeLessThan(20_000);
});

it('goes everywhere in an event that has ended while it was watched from its start', async () => {
  await stage.client.control('event', { id: 'midnight-mile', startsInSeconds: -600, seconds: 610 });
  page = await stage.open();
  await start(page, { mediaID: 'midnight-mile', playbackMode: 'RESTART' });
  await page.evaluate(() => window.stage.player.seek(0));
  await within(() => ask('getCurrentWindowDurationMs'), 25_000).toBe(610_000);
  // What it held as a live stream goes a little later, and may take the place along.
  await within(async () => {
    if (Number(await position(page)) < 300_000) await page.evaluate(() => window.stage.player.seek(300_000));
    return position(page);
  }).toBeGreaterThan(301_000);
});

it.each(['android', 'ios'])('ends with the last picture of a recording (%s)', async (system) => {
  await stage.client.control('event', { id: 'midnight-mile', startsInSeconds: -600, seconds: 50 });
  page = await stage.open('ana@example.com', `system=${system}`);
  const mediaType = system === 'ios' ? 'HLS' : 'DASH';
  await start(page, { mediaID: 'midnight-mile', mediaType, playbackMode: 'CATCHUP' });
  await within(async () => (await reportsOf(page)).some(([name]) => name === 'onProgressUpdate')).toBe(true);
  await page.evaluate(() => window.stage.player.seek(46_000));
  await within(async () => (await reportsOf(page)).some(([name]) => name === 'onStreamEnd'), 30_000).toBe(true);
});

it('hears of the next programme when it begins, and counts its time apart', async () => {
  page = await stage.open();
  await stage.client.control('settings', { beatSeconds: 1 });
  const asset = { mediaID: CHANNEL, playbackMode: 'LIVE' };
  await start(page, asset);
  const info = async () => (await reportsOf(page)).findLast(([name]) => name === 'onStreamInfoChanged')?.[1];
  await within(info).toMatchObject({
    totalPlayTimeMs: expect.any(Number),
    videoResolution: { height: expect.any(Number) },
  });
  const { heartbeatConfig } = await page.evaluate((asked) => window.stage.authorize(asked), asset);
  const end = Date.parse(String(heartbeatConfig?.pgmEndTime));
  await stage.client.control('settings', { clockOffsetMs: end - Date.now() + 1000 });
  await within(async () => (await reportsOf(page)).find(([name]) => name === 'onEventReceived')).toMatchObject([
    'onEventReceived',
    expect.stringMatching(/^liveProgram/),
    undefined,
    { pgmId: expect.any(String) },
  ]);
});
