import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { offerDisplay } from '../display';
import { type PlayerStage, position, raisePlayer, start, within } from './stage';

const FILM = 'nine-minutes-to-amber';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
  page = await stage.open('ana@example.com', '', (fresh) => fresh.context().addInitScript(offerDisplay));
});
afterAll(() => stage?.close());

const castState = () => page.evaluate(() => window.stage.requireNativeModule('Cast').getCastState?.());
const events = () => page.evaluate(() => window.stage.reports.filter(([name]) => String(name).startsWith('cast')));

it('plays a protected film on another display, for the viewer who sent it, until the session ends', async () => {
  expect(await castState()).toEqual({ castState: 1, castStateDescription: 'NOT_CONNECTED' });
  await start(page, FILM);
  await within(() => position(page)).toBeGreaterThan(200);
  await page.evaluate(() => {
    const { moduleEvents, reports } = window.stage;
    for (const name of [
      'castSessionStarted',
      'castSessionDeviceRegSuccess',
      'castSessionEnded',
      'castProgressUpdate',
    ] as const) {
      moduleEvents('KsZorCastAuthorizer').addListener(name, (payload) => reports.push([name, payload]));
    }
  });
  const opened = page.context().waitForEvent('page');
  await page.evaluate(() => window.stage.requireNativeModule('Cast').showCastDevicePicker?.());
  const display = await opened;
  expect(display.url()).not.toContain('token');
  await within(events).toEqual([['castSessionStarted', { castDeviceID: 'display-1' }]]);
  expect(await castState()).toMatchObject({ castState: 3 });

  await page.evaluate(async (mediaID) => {
    await window.stage.player.pause();
    const cast = window.stage.requireNativeModule('KsZorCastAuthorizer');
    await cast.authorizeUserData({ castDeviceID: 'display-1', platformClient: { id: 'page', type: 'androidmobile' } });
    await cast.castMedia({ mediaID, mediaType: 'DASH', initialPlaybackPositionMs: 40_000 } as never);
  }, FILM);
  await within(() => display.evaluate(() => document.querySelector('video')?.currentTime)).toBeGreaterThan(40.5);
  await within(async () => (await events()).at(-1)?.[0]).toBe('castProgressUpdate');
  // It's one device to the service.
  expect((await stage.client.send('GET', '/_control/streams')).body).toHaveLength(1);

  const refused = page.evaluate(() =>
    window.stage
      .requireNativeModule('KsZorCastAuthorizer')
      .castMedia({ mediaID: 'no-such-film' } as never)
      .catch((failure) => failure.userInfo),
  );
  expect(await refused).toMatchObject({ errorCode: 0x20106, internalError: { errorCode: 40050113 } });

  await page.evaluate(() => (window as unknown as { endCast(): void }).endCast());
  await within(async () => (await events()).at(-1)?.[0]).toBe('castSessionEnded');
  expect(await castState()).toMatchObject({ castState: 1 });
  await within(() => display.locator('video').count()).toBe(0);
});

it('says that there is no display where the browser has none', async () => {
  const plain = await stage.open();
  const state = () => plain.evaluate(() => window.stage.requireNativeModule('Cast').getCastState?.());
  expect(await state()).toEqual({ castState: 0, castStateDescription: 'NO_DEVICES_AVAILABLE' });
});
