import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';
import { createClient } from '../testClient';

let services: RunningServices;
let client: ReturnType<typeof createClient>;
beforeAll(async () => {
  services = await startServices({ quiet: true });
  client = createClient(services);
});
beforeEach(() => client.control('reset', {}));
afterAll(() => services.close());

const FILM = 'the-last-night-ferry';
const PROTECTED = 'nine-minutes-to-amber';

const viewer = async (email: string) => {
  const { tokens, reply } = await client.signIn(email);
  return client.profileHeaders(tokens.accessToken, reply.contactID);
};
const player = async (email: string, device = 'phone') => client.createPlayer(await viewer(email), device);

it('plays a free title in the form that was asked for, and one behind a pass with its key', async () => {
  const { authorize, post } = await player('ana@example.com');
  for (const [mediaType, file] of [
    ['DASH', 'film.mpd'],
    ['HLS', 'film.m3u8'],
  ]) {
    const { body } = await authorize(FILM, { mediaType });
    expect(body).toMatchObject({ mediaType, drmType: 'NONE', contentURL: expect.stringMatching(file) });
    expect((await fetch(body.contentURL)).status).toBe(200);
  }

  const { body } = await authorize(PROTECTED, { mediaType: 'HLS' });
  expect(body).toMatchObject({ mediaType: 'DASH', drmType: 'CLEARKEY', heartbeatFlag: true });
  const manifest = await (await fetch(body.contentURL)).text();
  const key = (token: string) => client.send('POST', body.licenseURL, { kids: [] }, { 'X-License-Token': token });
  const [{ kid }] = (await key(body.licenseRefreshToken)).body.keys;
  const wanted = manifest.match(/default_KID="(.+?)"/)?.[1].replaceAll('-', '');
  expect(Buffer.from(kid, 'base64url').toString('hex')).toBe(wanted);

  expect((await key('made-up')).status).toBe(403);
  await client.control('settings', { clockOffsetMs: 601_000 });
  expect((await key(body.licenseRefreshToken)).status).toBe(403);
  const renewed = await post('license', { licenseRefreshToken: body.licenseRefreshToken });
  expect((await key(renewed.body.licenseRefreshToken)).status).toBe(200);
});

it('says why a title may not be played', async () => {
  const { authorize } = await player('tom@example.com');
  await client.control('settings', { unplayable: { [FILM]: 'place', 'paper-comets': 'gone' } });
  const codes = [];
  for (const id of [FILM, 'paper-comets', PROTECTED]) codes.push((await authorize(id)).body.code);
  expect(codes).toEqual([40050140, 40050113, 40050150]);

  const unregistered = await client.send('POST', '/player/authorize', { mediaID: FILM, platformClient: { id: 'tv' } });
  expect([unregistered.status, unregistered.body.code]).toEqual([401, 401]);
  await client.control('settings', { clockOffsetMs: 3_601_000 });
  expect((await authorize(FILM)).status).toBe(401);
});

it("counts an account's streams, one for each device, until they end", async () => {
  const profile = await viewer('ana@example.com');
  const [phone, tablet, laptop] = await Promise.all(
    ['phone', 'tablet', 'laptop'].map((id) => client.createPlayer(profile, id)),
  );
  const beat = (from: typeof phone, { streamId }: Record<string, any>, action = 'keep') =>
    from.post('concurrency', { streamId, action });
  const streams = async () => (await client.send('GET', '/_control/streams')).body as unknown as { device: string }[];

  const abandoned = (await phone.authorize(FILM)).body;
  const first = (await phone.authorize('paper-comets')).body;
  const second = (await tablet.authorize(FILM)).body;
  expect((await laptop.authorize(FILM)).body.code).toBe(40060105);
  expect((await (await player('tom@example.com')).authorize(FILM)).status).toBe(200);

  await beat(phone, abandoned, 'release');
  expect((await laptop.authorize(FILM)).body.code).toBe(40060105);
  await beat(phone, first, 'release');
  expect((await laptop.authorize(FILM)).status).toBe(200);
  expect((await beat(phone, first)).body.code).toBe(40060105);

  // The laptop falls silent; the tablet goes on.
  await client.control('settings', { clockOffsetMs: 100_000 });
  expect((await beat(tablet, second)).status).toBe(204);
  await client.control('settings', { clockOffsetMs: 200_000 });
  expect((await streams()).map(({ device }) => device)).toEqual(['tablet']);
});

it('gives the next token with each heartbeat', async () => {
  const { authorize, post } = await player('ana@example.com');
  let { heartbeatToken } = (await authorize(FILM)).body;
  const first = heartbeatToken;
  for (const positionMs of [0, 60_000]) {
    const { body } = await post('heartbeat', { heartbeatToken, contentId: FILM, positionMs });
    expect(body).toMatchObject({ nextBeatMs: 60_000, events: [] });
    heartbeatToken = body.heartbeatToken;
  }
  await client.control('settings', { clockOffsetMs: 61_000 });
  expect((await post('heartbeat', { heartbeatToken: first })).status).toBe(401);
  expect((await post('heartbeat', { heartbeatToken })).status).toBe(200);
});

// Moving the clock by hours mustn't sign anybody out.
const LASTING = { platformTokenSeconds: 86_400, contentTokenSeconds: 86_400 };
const minutes = (count: number) => ({ clockOffsetMs: count * 60_000 });

it("tells a channel's player what begins, and lets it ask again before a programme behind a pass", async () => {
  await client.control('settings', LASTING);
  const { authorize, post } = await player('tom@example.com');
  const live = (await authorize('wexa-two', { playbackMode: 'LIVE' })).body;
  expect(live).toMatchObject({ drmType: 'NONE', liveEventType: 'channel', contentURL: expect.stringMatching('/now/') });
  const firstBeat = (await post('heartbeat', live)).body;
  expect(firstBeat.events).toEqual([]);
  // The first programme ends within two minutes, the second one 50 minutes later.
  expect(firstBeat.nextBeatMs).toBeLessThanOrEqual(60_000);
  await client.control('settings', minutes(3));
  const next = (await post('heartbeat', firstBeat)).body;
  expect(next.events).toEqual([{ name: 'liveProgramStart', pgmId: 'wexa-two-programme-2' }]);
  const program = await client.send('GET', '/cp/content/urn/resource/catalog/program/wexa-two-programme-2');
  expect(program.body.data).toMatchObject({ cty: 'program', pgm: { lon: [{ n: 'The Tidewatchers' }] } });

  await client.control('settings', minutes(51));
  const quiet = (await post('heartbeat', next)).body;
  expect(quiet.nextBeatMs).toBeLessThanOrEqual(60_000);
  await client.control('settings', minutes(53));
  expect((await post('heartbeat', quiet)).body.events).toEqual([
    { name: 'liveProgramEnd', pgmId: 'wexa-two-programme-3' },
  ]);
  expect((await authorize('wexa-two', { playbackMode: 'LIVE' })).body.code).toBe(40050150);
});

it('plays a programme from its start and again later, as long as the channel keeps it', async () => {
  const { authorize } = await player('ana@example.com');
  const from = Date.now() - 3 * 3_600_000;
  const range = `start=${new Date(from).toISOString()}&end=${new Date().toISOString()}`;
  const guide = (await client.send('GET', `/cp/content/epg?${range}`)).body.data;
  const airings = (id: string) => guide.find(({ cid }: { cid: string }) => cid === id).airing;
  const ask = async (id: string, airing: Record<string, string>, playbackMode: string) => {
    const times = { liveStartTime: airing.sc_st_dt, liveEndTime: airing.sc_ed_dt };
    return (await authorize(id, { playbackMode, consumptionType: 'LIVE', ...times })).body;
  };
  const manifest = async ({ contentURL }: Record<string, string>) => (await fetch(contentURL)).text();

  expect(await manifest(await ask('wexa-one', airings('wexa-one')[0], 'CATCHUP'))).toContain('type="static"');
  expect(await manifest(await ask('wexa-one', airings('wexa-one').at(-1), 'RESTART'))).toContain('type="dynamic"');
  expect((await ask('wexa-sport', airings('wexa-sport')[0], 'CATCHUP')).code).toBe(40050113);
});

it.each([
  ['LIVE', 'liveEventEnd'],
  ['RESTART', 'liveEventProgressEnd'],
])('plays an event in %s mode from its start on, and says when it ends', async (playbackMode, name) => {
  await client.control('settings', LASTING);
  const { authorize, post } = await player('ana@example.com');
  const event = () => authorize('lanterns-on-the-water', { playbackMode });
  expect((await event()).body.code).toBe(40050126);
  await client.control('settings', minutes(30));
  const beat = (await post('heartbeat', (await event()).body)).body;
  expect(beat.events).toEqual([]);
  await client.control('settings', minutes(136));
  const last = (await post('heartbeat', beat)).body;
  expect(last.events).toEqual([{ name }]);
  expect((await post('heartbeat', last)).body.events).toEqual([]);
  // Who comes now sees it from the start.
  expect(await (await fetch((await event()).body.contentURL)).text()).toContain('type="static"');
});
