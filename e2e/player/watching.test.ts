import type { Page, Route } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import { holdClock, pass } from '../clock';
import { failureOf, type PlayerStage, position, raisePlayer, reportsOf, start, statesOf, within } from './stage';

const FILM = 'the-last-night-ferry';

let stage: PlayerStage;
let page: Page;
beforeAll(async () => {
  stage = await raisePlayer();
});
beforeEach(async () => {
  await stage.client.control('reset', {});
  await stage.client.control('settings', { filmSeconds: 60 });
  page = await stage.open(undefined, '', (fresh) => holdClock(fresh.context()));
});
afterEach(() => page?.context().close());
afterAll(() => stage?.close());

const ANYWHERE = { 'Access-Control-Allow-Origin': '*' };

type Asked = { path: string; body: Record<string, unknown> };
const asked = async (path: string) =>
  (await stage.client.send('GET', `/_control/requests?path=${path}`)).body as unknown as Asked[];
const kept = async () => (await asked('/cp/user/bookmark/create')).map(({ body }) => body);
const plays = (from: number) => within(() => position(page)).toBeGreaterThan(from);

it("keeps the viewer's place when the film pauses, moves, closes or loses its page", async () => {
  await start(page, FILM, { playbackProperties: { initialStartTimeMillis: 10_000 } });
  await within(async () => (await reportsOf(page)).some(([name]) => name === 'onTrackAvailabilityChanged')).toBe(true);
  expect(await kept()).toEqual([]);
  await plays(11_500);
  await page.evaluate(() => window.stage.player.pause());
  const place = Number(await position(page));
  await within(kept).toEqual([{ itemId: FILM, offset: expect.closeTo(place, -3) }]);

  await page.evaluate(() => window.stage.player.seek(30_000));
  await within(kept).toHaveLength(2);
  await page.evaluate(() => window.stage.player.seek(58_000));
  await within(async () => (await kept()).at(-1)).toEqual({ itemId: FILM });

  await page.evaluate(() => window.stage.player.seek(40_000));
  await within(kept).toHaveLength(4);
  await page.evaluate(() => window.stage.player.play());
  await plays(41_000);
  await page.goto('about:blank');
  await within(kept).toHaveLength(5);
  expect((await kept()).at(-1)?.offset).toBeGreaterThan(41_000);
});

it('says that somebody watches until the film is closed, and nothing after that', async () => {
  await stage.client.control('settings', { beatSeconds: 1 });
  await start(page, FILM);
  await within(async () => (await asked('/player/heartbeat')).length).toBeGreaterThan(2);
  const tokens = (await asked('/player/heartbeat')).map(({ body }) => body.heartbeatToken);
  expect(new Set(tokens).size).toBe(tokens.length);
  const reports = (await reportsOf(page)).length;
  await page.evaluate(async () => {
    window.stage.reports.length = 0;
    await window.stage.player.dispose();
  });
  expect(reports).toBeGreaterThan(3);
  await within(async () => (await asked('/player/concurrency')).at(-1)?.body.action).toBe('release');
  await pass(page, 1); // what closing it sends has arrived
  await stage.client.send('DELETE', '/_control/requests');
  await pass(page, 10_000);
  expect(await asked('')).toEqual([]);
  expect(await reportsOf(page)).toEqual([]);
  expect(await page.locator('video').count()).toBe(0);
});

it('gives the stream back when the viewer leaves before the first picture', async () => {
  await page.evaluate(async (id) => {
    const player = await window.stage.open(await window.stage.authorize({ mediaID: id }));
    await player.play();
    await player.dispose();
  }, FILM);
  await within(async () => (await stage.client.send('GET', '/_control/streams')).body).toEqual([]);
  expect(await page.locator('video').count()).toBe(0);
});

it('ends when the account watches on too many devices', async () => {
  await start(page, FILM);
  await plays(500);
  await stage.client.control('fail', {
    path: '/player/concurrency',
    status: 403,
    body: { code: 40060105, message: 'Too many streams' },
  });
  await within(() => failureOf(page)).toMatchObject({
    hexErrorCode: '20106',
    internalError: { errorCode: 40060105 },
  });
});

it('waits for a press where the browser refuses to start by itself', async () => {
  const link = await page.context().newPage();
  const said: string[] = [];
  // The same state comes again when the film has to wait for its next piece.
  link.on(
    'console',
    (message) => message.type() === 'log' && message.text() !== said.at(-1) && said.push(message.text()),
  );
  const { mediaURL } = await page.evaluate((id) => window.stage.authorize({ mediaID: id }), FILM);
  await link.goto(`${page.url()}&film=${encodeURIComponent(mediaURL)}`);
  await within(async () => said.at(-1), 60_000).toBe('PAUSED'); // the page with its player loads first
  expect(said).not.toContain('STARTED');
  await link.evaluate(() => window.stage.player.play());
  // Whatever begins with the film waits for these two.
  await within(async () => said.slice(-3)).toEqual(['PAUSED', 'LOADED', 'STARTED']);
});

/** What the player had last reported when the viewer left the page or came back. */
const turnAway = (isHidden: boolean) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { configurable: true, get: () => value });
    document.dispatchEvent(new Event('visibilitychange'));
    return window.stage.reports.findLast(([name]) => name === 'onStateChanged')?.[1];
  }, isHidden);

it('begins only in sight', async () => {
  await turnAway(true);
  await pass(page, 500);
  await start(page, FILM);
  await within(() => statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED', 'PAUSED']);
  expect(await position(page)).toBeLessThan(500);
  await turnAway(false);
  await page.evaluate(() => window.stage.player.play());
  await plays(1000);
});

it('stops out of sight, after the application has seen what ran', async () => {
  await start(page, FILM);
  await plays(500);
  expect(await turnAway(true)).toBe('STARTED');
  await within(() => statesOf(page)).toEqual(['LOADING', 'LOADED', 'STARTED', 'PAUSED']);
});

it('goes on by itself after the network was away', async () => {
  await start(page, FILM);
  await plays(500);
  await page.context().setOffline(true);
  await within(
    async () => (await reportsOf(page)).some(([, , buffering], index) => index > 5 && buffering === 'ACTIVE'),
    30_000,
  ).toBe(true);
  const stalled = Number(await position(page));
  await page.context().setOffline(false);
  await within(() => position(page)).toBeGreaterThan(stalled + 1000);
  expect((await reportsOf(page)).filter(([name]) => name === 'onError')).toEqual([]);
});

it.each([
  ['a text', () => Buffer.from('<html>Sign in to the network</html>')],
  ['something packed', () => Buffer.from('1f8b08000000000000034b4c4a06', 'hex')],
  ['a part', (piece: Buffer) => piece.subarray(0, piece.length / 2)],
])('asks again for the pieces in whose place %s has come, and stays where the viewer went', async (_, change) => {
  await start(page, FILM);
  await plays(500);
  const spoil = async (route: Route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: change(await response.body()) });
  };
  // The last one may come when nobody waits for it any more.
  await page.route('**/media/*/piece/**', (route) => spoil(route).catch(() => undefined), { times: 2 });
  await page.evaluate(() => window.stage.player.seek(40_000));
  await plays(40_500);
  expect(await position(page)).toBeLessThan(50_000);
  expect((await reportsOf(page)).filter(([name]) => name === 'onStreamEnd' || name === 'onError')).toEqual([]);
});

it("keeps the viewer's place when damaged pieces end the film", async () => {
  await start(page, FILM);
  await plays(500);
  const damaged = Buffer.concat([Buffer.from([0, 0, 4, 0]), Buffer.from('moof'), Buffer.alloc(1016, 0xab)]);
  await page.route('**/media/*/piece/**', (route) => route.fulfill({ body: damaged, headers: ANYWHERE }));
  await page.evaluate(() => window.stage.player.seek(40_000));
  await within(() => failureOf(page)).toBeTruthy();
  await within(async () => (await reportsOf(page)).at(-1)).toEqual(['onProgressUpdate', 40_000, 60_000]);
  await page.evaluate(() => window.stage.player.dispose());
  await within(async () => (await kept()).at(-1)).toEqual({ itemId: FILM, offset: expect.closeTo(40_000, -3) });
});

it('leaves nothing in the page of the films that were closed', async () => {
  const tools = await page.context().newCDPSession(page);
  const watch = async () => {
    await start(page, FILM);
    await plays(200);
    await page.evaluate(() => window.stage.player.dispose());
    await tools.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners } = await tools.send('Memory.getDOMCounters');
    return { nodes, jsEventListeners };
  };
  await watch();
  const after = await watch();
  for (let films = 0; films < 3; films++) await watch();
  expect(await watch()).toEqual(after);
});
