import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, pass } from './clock';
import { provideStage } from './stage';
import { card, goTo, moving, press, pressControl, reaches, showControl, shown } from './steps';
import { signIn } from './storage';

/** An episode that only viewers with a pass can watch, and so comes under a key. */
const EPISODE = { id: 'border-weather-s1e1', title: 'Falling Pressure' };

const stage = provideStage();
let client: ReturnType<typeof createClient>;
let viewer: Record<string, string>;
let page: Page;
beforeAll(async () => {
  client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
});
beforeEach(async () => {
  const { tokens, reply } = await client.signIn('ana@example.com');
  viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
  await client.send('PUT', '/cp/user/bookmark/create', { itemId: EPISODE.id, offset: 20_000 }, viewer);
});

const within = <Value>(read: () => Promise<Value>) => expect.poll(read, { timeout: 20_000 });
const requests = (path: string) => stage.control<object[]>(`requests?path=${path}`);
const streams = async () => (await stage.control<{ contentId: string }[]>('streams')).map(({ contentId }) => contentId);

/** The home page of a viewer who has signed in before. */
async function openHome(system = 'android') {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  page = await stage.open({ context, path: `/?system=${system}` });
  await reaches(page, 'Home');
}
const watch = async (title: string) => {
  await card(page, title).click();
  await reaches(page, 'Player');
};
/** The film begins there, or has run a little when a slow machine looks. */
const beginsAt = async (place: number) => {
  const seconds = await moving(page);
  expect(seconds).toBeGreaterThanOrEqual(place);
  expect(seconds).toBeLessThan(place + 15);
};

describe.each(['android', 'ios'])('on %s', (system) => {
  it('plays a protected episode where the viewer stopped, and goes on there after a reload', async () => {
    await stage.control('settings', { beatSeconds: 1 });
    await openHome(system);
    await watch(EPISODE.title);
    await beginsAt(20);
    expect((await requests('/player/license/key')).length).toBeGreaterThan(0);
    await goTo(page, 60);
    await moving(page);

    await page.goBack();
    await reaches(page, 'Home');
    await within(streams).toEqual([]);
    await client.send('DELETE', '/_control/requests');
    await pass(page, 10_000);
    expect([...(await requests('/media/film')), ...(await requests('/player'))]).toEqual([]);
    expect(await page.locator('video').count()).toBe(0);

    await page.reload();
    await watch(EPISODE.title);
    await beginsAt(60);
  });

  it('says that a licence was refused, and tries again from the same place', async () => {
    await stage.control('settings', { licenseTokenSeconds: 0 });
    await openHome(system);
    await watch(EPISODE.title);
    await shown(page, 'ERROR CODE: 400205').waitFor();
    await stage.control('settings', { licenseTokenSeconds: 600 });
    await press(page, 'Try Again');
    await beginsAt(20);
    expect(await shown(page, 'Try Again').count()).toBe(0);
  });
});

it('says that a browser is too old for films', async () => {
  await openHome();
  await page.addInitScript(() => {
    for (const name of ['MediaSource', 'ManagedMediaSource']) Reflect.deleteProperty(window, name);
  });
  await page.reload();
  await watch(EPISODE.title);
  await page.getByText('This browser is too old for films').waitFor();
});

it('leaves one film after presses on several in quick succession', async () => {
  await openHome();
  await card(page, EPISODE.title).waitFor();
  await page.evaluate(
    (titles) => {
      for (const title of titles) document.querySelector<HTMLElement>(`[role=link][aria-label="${title}"]`)?.click();
    },
    ['The Chandler', 'Morning Table', 'One-Room Orchestra', EPISODE.title],
  );
  await beginsAt(20);
  expect(await page.locator('video').count()).toBe(1);
  await within(streams).toEqual([EPISODE.id]);
  await page.goBack();
  await reaches(page, 'Home');
});

it('says that the account watches too much, and plays once another device has stopped', async () => {
  await stage.control('settings', { maxStreams: 1 });
  const television = await client.createPlayer(viewer, 'television');
  const { body } = await television.authorize('paper-comets');
  await openHome();
  await watch(EPISODE.title);
  await shown(page, 'Stream limit reached for this event').waitFor();
  await television.post('concurrency', { streamId: body.streamId, action: 'release' });
  await press(page, 'Try Again');
  await beginsAt(20);
  expect(await streams()).toEqual([EPISODE.id]);
});

const FREE = [206, 760] as const;
const control = (text: string) => shown(page, text).last();

it('goes to the start of a live event, and back to its edge', async () => {
  await openHome();
  await watch('Gulls v Rovers');
  await shown(page, 'Gulls v Rovers: Semi-final - The leaders meet the champions').waitFor();
  await press(page, 'WATCH LIVE');
  expect(await moving(page)).toBeGreaterThan(60);
  await pressControl(page, FREE, control('Watch From Start'));
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 60) < 30);
  await moving(page);
  await pressControl(page, FREE, control('Go to Live'));
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 60);
  await moving(page);
});

it('names the programme that follows on a channel', async () => {
  await stage.control('settings', { beatSeconds: 1 });
  await openHome();
  await watch('Morning Table');
  await moving(page);
  await showControl(page, FREE, control('Morning Table'));
  await stage.control('settings', { clockOffsetMs: 3_600_000 });
  await pass(page, 10_000); // the player hears of it, and the controls leave
  await showControl(page, FREE, control('Seven Harbour Lights'));
});
