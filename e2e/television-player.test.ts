import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { raise, type Stage } from './harness';
import { reaches, routeOf, shown } from './steps';
import { signIn } from './storage';

/** "8:40am - 9:10am" */
const PROGRAMME_TIMES = /\d[ap]m - \d/;

let stage: Stage;
let client: ReturnType<typeof createClient>;
let page: Page;
beforeAll(async () => {
  stage = await raise();
  client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
});
beforeEach(async () => {
  await stage.control('reset', {});
  await stage.control('settings', { filmSeconds: 60 });
});
afterEach(() => stage.clear());
afterAll(() => stage.close());

/** Opens a title that the viewer has left there before. */
async function watch(system: string, id: string, type: string, seconds = 0) {
  const { tokens, reply } = await client.signIn('ana@example.com');
  const viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
  await client.send('PUT', '/cp/user/bookmark/create', { itemId: id, offset: seconds * 1000 }, viewer);
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context);
  page = await context.newPage();
  await page.goto(`${stage.application}/Player?resourceId=${id}&resourceType=${type}&device=tv&system=${system}`);
  await isPast(seconds);
}
const seconds = () => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
const isPast = (time: number) =>
  page.waitForFunction((from) => (document.querySelector('video')?.currentTime ?? 0) > from, time);
const begins = () =>
  page.waitForFunction(() => {
    const { currentTime = 0, paused } = document.querySelector('video') ?? {};
    return !paused && currentTime > 0 && currentTime < 10;
  });
const titleOf = () => new URL(page.url()).searchParams.get('resourceId');
const isFocused = (text: string) =>
  page.waitForFunction((wanted) => document.activeElement?.textContent?.includes(wanted), text);
const press = async (...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};
const bar = () => page.getByLabel('Transport bar');
/** Ten seconds with each press, as soon as the player knows where it is. */
async function wind(times: number) {
  await press('ArrowUp');
  await bar().waitFor();
  await press(...Array<string>(times).fill('ArrowRight'));
}
const isGone = (text: string) => shown(page, text).waitFor({ state: 'detached' });

describe.each(['ios', 'android'])('on %s', (system) => {
  it('resumes a film, skips its intro, tells about it, and ends with suggestions', async () => {
    await watch(system, 'the-last-night-ferry', 'movie', 12);
    expect(await seconds()).toBeLessThan(15);
    await isFocused('SKIP INTRO');
    await press('Enter');
    await isPast(30);

    await press('ArrowDown');
    await isFocused('Info');
    await shown(page, 'The Last Night Ferry').waitFor();
    await press('Escape');
    await isGone('Info');
    expect(routeOf(page)).toBe('Player');

    await wind(3);
    await shown(page, 'Start Over').waitFor();
    await press('Escape');
    await reaches(page, 'Home');
    expect(await page.locator('video').count()).toBe(0);
  });

  it('counts down to the next episode, and offers to repeat one when the viewer has said no', async () => {
    await watch(system, 'harbour-lights-s1e2', 'tvepisode', 1);
    await wind(6);
    await isFocused('NEXT EPISODE IN');
    await page.waitForURL(() => titleOf() === 'harbour-lights-s1e3');
    await begins();

    await wind(5);
    await isFocused('NEXT EPISODE IN');
    await press('Escape');
    await page.waitForFunction(() => document.querySelector('video')?.ended);
    await page.waitForFunction(() => document.activeElement?.matches('[role=button]:not([aria-label=Film])'));
    await press('Enter');
    await begins();
    expect(titleOf()).toBe('harbour-lights-s1e3');
  });

  it('changes the channel from the panel, and closes panel, bar and player in turn', async () => {
    await watch(system, 'wexa-one', 'livechannel');
    await press('ArrowDown');
    await shown(page, 'WEXA Two').waitFor();
    await press('ArrowRight', 'ArrowRight');
    await isFocused('WEXA Two');
    await page.getByText(PROGRAMME_TIMES).first().waitFor();
    await press('ArrowDown');
    await isFocused('m - ');
    await press('Enter');
    await page.waitForURL(() => !!titleOf()?.startsWith('wexa-two'));
    await isPast(0);

    await press('ArrowDown');
    await isFocused('Info');
    await press('Escape');
    await bar().waitFor();
    await press('Escape');
    await bar().waitFor({ state: 'detached' });
    expect(routeOf(page)).toBe('Player');
    await press('Escape');
    await reaches(page, 'Home');
  });
});
