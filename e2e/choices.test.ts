import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, passUntil } from './clock';
import { provideStage } from './stage';
import { press, pressControl, showControl, shown, turn } from './steps';
import { signIn } from './storage';

const stage = provideStage();
let page: Page;
let client: ReturnType<typeof createClient>;
let viewer: Record<string, string>;
beforeAll(async () => {
  client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
});
beforeEach(async () => {
  const { tokens, reply } = await client.signIn('ana@example.com');
  viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  page = await context.newPage();
  await turn(page);
});

const within = <Value>(read: () => Promise<Value>) => expect.poll(read, { timeout: 30_000, interval: 200 });
const watch = (id: string, kind: string) =>
  page.goto(`${stage.application}/Player?resourceId=${id}&resourceType=${kind}`);
const plays = () =>
  page.waitForFunction(() => {
    const film = document.querySelector('video');
    return film && film.videoWidth > 0 && !film.paused && film.currentTime > 0;
  });
const film = () =>
  page.evaluate(() => {
    const { videoHeight = 0, textTracks = [] } = document.querySelector('video') ?? {};
    const subtitles = [...textTracks].filter(({ mode }) => mode === 'showing').map(({ language }) => language);
    return { videoHeight, subtitles };
  });
/** The sound tracks that were fetched since the requests were last forgotten. */
async function soundsFetched(): Promise<string[]> {
  const requests = await stage.control<{ path: string }[]>('requests?path=/media/film');
  return [...new Set(requests.flatMap(({ path }) => path.match(/audio-\w+/) ?? []))];
}
const forgetRequests = () => fetch(`${stage.services}/_control/requests`, { method: 'DELETE' });
/** The button that goes back 15 seconds. */
const REWIND = [299, 207] as const;
const FREE = [760, 130] as const;
const control = (name: string) => shown(page, name).last();
async function choose(button: string, option: string) {
  await pressControl(page, FREE, control(button));
  await press(page, option);
}

it('changes subtitles, sound and picture, and remembers the choices', async () => {
  await watch('harbour-lights-s1e1', 'tvepisode');
  await plays();
  await within(film).toEqual({ videoHeight: 360, subtitles: [] });
  await choose('Subtitles', 'தமிழ்');
  await within(film).toMatchObject({ subtitles: ['ta'] });
  await choose('Audio', 'தமிழ்');
  await within(soundsFetched).toContain('audio-ta');
  await choose('Video Quality', 'Low (data saver)');
  await within(film).toMatchObject({ videoHeight: 180 });

  await forgetRequests();
  await page.reload();
  await plays();
  await within(film).toEqual({ videoHeight: 180, subtitles: ['ta'] });
  expect(await soundsFetched()).toEqual(['audio-ta']);
});

it('goes on with the next episode when the credits have come', async () => {
  const place = { itemId: 'harbour-lights-s1e1', offset: 3_090_000 };
  await client.send('PUT', '/cp/user/bookmark/create', place, viewer);
  await watch('harbour-lights-s1e1', 'tvepisode');
  await plays();
  const watched = async () =>
    (await stage.control<{ contentId: string }[]>('streams')).map(({ contentId }) => contentId);
  await within(watched).toEqual(['harbour-lights-s1e1']);
  await passUntil(page, async () => (await watched()).includes('harbour-lights-s1e2'));
  await within(watched).toEqual(['harbour-lights-s1e2']);
  await plays();
});

it('leaves the live edge of an event, and returns to it or to the start', async () => {
  await watch('three-capes-stage-four', 'liveevent');
  await press(page, 'WATCH LIVE');
  await plays();
  await showControl(page, FREE, control('Watch From Start'));
  expect(await shown(page, 'Go to Live').count()).toBe(0);
  // One at a time, as two taps on the picture are a jump; the first may only bring the controls back.
  const goToLive = control('Go to Live');
  for (let presses = 0; presses < 8 && !(await goToLive.isVisible()); presses++) {
    await page.mouse.click(...REWIND);
    await goToLive.waitFor({ timeout: 1000 }).catch(() => undefined);
  }
  await pressControl(page, FREE, goToLive);
  await goToLive.waitFor({ state: 'hidden' });

  await pressControl(page, FREE, control('Watch From Start'));
  await page
    .getByText(/^0:[0-5]\d$/)
    .first()
    .waitFor({ state: 'attached' });
  await showControl(page, FREE, goToLive);
});
