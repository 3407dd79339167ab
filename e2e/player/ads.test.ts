import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import { type PlayerStage, position, raisePlayer, reportsOf, start, within } from './stage';

const FILM = 'the-last-night-ferry';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
});
beforeEach(async () => {
  await stage.client.control('reset', {});
  await stage.client.control('settings', { filmSeconds: 120, adBreaks: [20, 60] });
  page = await stage.open();
});
afterEach(() => page?.context().close());
afterAll(() => stage?.close());

const heard = async (name: string) => (await reportsOf(page)).filter(([report]) => report === name);
const seenAds = async () =>
  ((await stage.client.send('GET', '/_control/ads')).body as unknown as { ad: string; event: string }[]).map(
    ({ ad, event }) => `${ad} ${event}`,
  );
const policy = { fastForwardRule: 'TRICK_FW_PLAY_LAST', repeatRule: 'REPEAT_ONCE' };

it('stops for advertisements, reports them to the advertiser and goes on where the film was left', async () => {
  await start(page, FILM, { ...policy, playbackProperties: { initialStartTimeMillis: 18_500 } });
  await within(() => heard('onAdBreakStart')).toHaveLength(1);
  expect(await heard('onAdProvide')).toEqual([['onAdProvide', { cuepoints: [20_000, 60_000] }]]);
  expect(await position(page)).toBe(20_000);
  expect(await page.evaluate(() => window.stage.player.getCurrentWindowDurationMs())).toBeCloseTo(120_000, -3);
  await within(() => heard('onAdBreakEnd'), 40_000).toHaveLength(1);
  await within(() => position(page)).toBeGreaterThan(20_500);
  const [first] = (await seenAds())[0].split(' ');
  expect((await seenAds()).filter((report) => report.startsWith(first))).toEqual(
    ['impression', 'start', 'firstQuartile', 'midpoint', 'thirdQuartile', 'complete'].map(
      (event) => `${first} ${event}`,
    ),
  );
});

it('starts behind a break without it, and tells nobody of an advertisement that was cut short', async () => {
  await start(page, FILM, { ...policy, playbackProperties: { initialStartTimeMillis: 30_000 } });
  await within(() => position(page)).toBeGreaterThan(30_500);
  expect(await heard('onAdBreakStart')).toEqual([]);

  await page.evaluate(() => window.stage.player.seek(70_000));
  await within(() => heard('onAdStart')).toHaveLength(1);
  expect(await position(page)).toBe(60_000);
  await page.evaluate(() => window.stage.player.dispose());
  await page.waitForTimeout(500);
  expect((await seenAds()).filter((report) => report.endsWith('complete'))).toEqual([]);
});

it('plays the film alone where its advertisements cannot be had', async () => {
  await stage.client.control('fail', { path: '/ads/*', status: 500 });
  await start(page, FILM, policy);
  await within(() => position(page)).toBeGreaterThan(500);
  expect(await heard('onAdFail')).toHaveLength(1);
});
