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
    ['DASH', 'dash/clip.mpd'],
    ['HLS', 'hls/master.m3u8'],
  ]) {
    const { body } = await authorize(FILM, { mediaType });
    expect(body).toMatchObject({ mediaType, drmType: 'NONE', contentURL: `${services.url}/media/${file}` });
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
