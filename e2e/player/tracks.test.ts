import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { TrackKind, TrackVariant } from '../../src/platform/player';
import { type PlayerStage, position, raisePlayer, reportsOf, start, within } from './stage';

const FILM = 'the-last-night-ferry';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
  page = await stage.open();
});
afterAll(() => stage?.close());

const available = (kind: TrackKind) =>
  page.evaluate((asked) => window.stage.player.getAvailableTrackVariants(asked), kind);
const selected = (kind: TrackKind) => page.evaluate((asked) => window.stage.player.getSelectedTrack(asked), kind);
const select = (kind: TrackKind, track?: TrackVariant) =>
  page.evaluate(([of, chosen]) => window.stage.player.setPreferredTrackVariant(of, chosen), [kind, track] as const);
/** What the browser draws over the picture now. */
const cue = () =>
  page.evaluate(() => {
    const shown = [...window.stage.video().textTracks].find(({ mode }) => mode === 'showing');
    return (shown?.activeCues?.[0] as VTTCue | undefined)?.text;
  });

it('begins with the sound and the subtitles that the viewer chose before, and changes them', async () => {
  await start(page, FILM, { preferredAudioLanguage: { languageCode: 'ta' }, preferredSubtitleLanguage: 'ta' });
  await within(() => position(page)).toBeGreaterThan(500);
  const reports = await reportsOf(page);
  // Whoever hears of the tracks finds the chosen ones selected.
  expect(reports.filter(([name]) => name === 'onTrackAvailabilityChanged')).toHaveLength(1);
  expect((await available('AUDIO')).map(({ languageCode }) => languageCode).sort()).toEqual(['en', 'ta']);
  expect(await selected('AUDIO')).toMatchObject({ languageCode: 'ta', type: 'AUDIO' });
  expect(await selected('TEXT')).toMatchObject({ languageCode: 'ta', type: 'TEXT' });
  await within(cue).toMatch(/[\u0b80-\u0bff]/);

  const english = (await available('TEXT')).find(({ languageCode }) => languageCode === 'en');
  await select('TEXT', english);
  await within(cue).toMatch(/[a-z]/);
  await select(
    'AUDIO',
    (await available('AUDIO')).find(({ languageCode }) => languageCode === 'en'),
  );
  expect(await selected('AUDIO')).toMatchObject({ languageCode: 'en' });
  await select('TEXT');
  expect(await selected('TEXT')).toBeUndefined();
  expect(await cue()).toBeUndefined();
  expect((await reportsOf(page)).filter(([name]) => name === 'onTrackVariantChanged')).toHaveLength(3);
});

it('starts without subtitles unless some were chosen', async () => {
  await start(page, FILM, { preferredSubtitleLanguage: 'OFF' });
  await within(() => position(page)).toBeGreaterThan(500);
  expect(await selected('TEXT')).toBeUndefined();
});

it('changes the quality soon, and plays on when none is as small as was asked for', async () => {
  const height = () => page.evaluate(() => window.stage.video().videoHeight);
  const limit = (bitRate: number) =>
    page.evaluate((rate) => window.stage.player.setQualitySelection(rate, rate), bitRate);
  const heights = (await available('VIDEO')).map(({ displayName }) => Number.parseInt(displayName, 10));
  await limit(1000);
  await within(height).toBe(Math.min(...heights));
  await limit(100_000_000);
  await within(height).toBe(Math.max(...heights));

  // Hardly enough for this quality: left to itself, the player would take a smaller one.
  const network = await page.context().newCDPSession(page);
  const slow = { offline: false, latency: 20, downloadThroughput: 18_000, uploadThroughput: 100_000 };
  await network.send('Network.emulateNetworkConditions', slow);
  await page.evaluate(() => window.stage.player.seek(600_000));
  await within(() => position(page), 40_000).toBeGreaterThan(612_000);
  expect(await height()).toBe(Math.max(...heights));
  await network.detach();
  expect((await reportsOf(page)).filter(([name]) => name === 'onError')).toEqual([]);
});

it('cuts the small pictures of the seek bar from their sprite', async () => {
  await page.evaluate(async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 180 });
    const context = canvas.getContext('2d') as CanvasRenderingContext2D;
    for (const [index, colour] of ['#f00', '#0f0', '#00f', '#ff0'].entries()) {
      context.fillStyle = colour;
      context.fillRect((index % 2) * 160, Math.floor(index / 2) * 90, 160, 90);
    }
    const keyframe = { name: canvas.toDataURL(), width: 160, height: 90, columns: 2, intervalMs: 5000 };
    await window.stage.open({ mediaURL: '', keyframe });
  });
  const colourAt = (time: number) =>
    page.evaluate(async (at) => {
      const picture = new Image();
      picture.src = `data:image/png;base64,${await window.stage.player.getThumbnailPreview(at)}`;
      await picture.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
      const context = canvas.getContext('2d') as CanvasRenderingContext2D;
      context.drawImage(picture, 0, 0);
      return [picture.width, picture.height, ...context.getImageData(0, 0, 1, 1).data].join(' ');
    }, time);
  expect(await colourAt(4999)).toBe('160 90 255 0 0 255');
  expect(await colourAt(5000)).toBe('160 90 0 255 0 255');
  expect(await colourAt(10_000)).toBe('160 90 0 0 255 255');
  expect(await page.evaluate(() => window.stage.player.getThumbnailPreview(20_000))).toBe('');
});
