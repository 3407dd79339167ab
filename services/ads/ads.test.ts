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

const FILM = 'a-map-without-rivers';

const authorize = async (id: string) => {
  const { tokens, reply } = await client.signIn('ana@example.com');
  const player = await client.createPlayer(await client.profileHeaders(tokens.accessToken, reply.contactID), 'phone');
  return (await player.authorize(id, { mediaType: 'HLS' })).body;
};
const session = async (mode: string) => {
  const { custom } = await authorize(FILM);
  return (await client.send('POST', custom.mtSessionUrl, { reportingMode: { mode } })).body;
};
const reports = async () => (await client.send('GET', '/_control/ads')).body as unknown as Record<string, string>[];

it('puts advertisements into a film, tells where, and keeps what the player reports', async () => {
  expect(await authorize(FILM)).toMatchObject({
    isSSAIEnabled: true,
    ssaiAdProvider: 'mediatailor',
    mediaType: 'DASH',
  });
  const { manifestUrl, trackingUrl } = await session('client');
  const manifest = (await client.send('GET', manifestUrl)).text;
  const periods = [...manifest.matchAll(/<Period id="(.+?)" start="PT(\d+)S" duration="PT(\d+)S"/g)];
  const { avails } = (await client.send('GET', trackingUrl)).body;
  const ads = avails.flatMap((avail: Record<string, any>) => avail.ads);
  expect(avails.map((avail: Record<string, number>) => avail.startTimeInSeconds)).toEqual([40, 1220]);
  expect(periods.filter(([, id]) => !id.startsWith('film')).map((period) => period.slice(1))).toEqual(
    ads.map((ad: Record<string, unknown>) => [ad.adId, `${ad.startTimeInSeconds}`, `${ad.durationInSeconds}`]),
  );
  const [, , lastStart, lastLength] = periods[periods.length - 1];
  expect(Number(lastStart) + Number(lastLength)).toBe(126 * 60 + 2 * 20);

  for (const { beaconUrls } of ads[0].trackingEvents) await client.send('POST', beaconUrls[0]);
  await client.send('POST', ads[0].clickBeaconUrls[0]);
  expect((await reports()).map(({ ad, event }) => `${ad} ${event}`)).toEqual(
    ['impression', 'start', 'firstQuartile', 'midpoint', 'thirdQuartile', 'complete', 'click'].map(
      (event) => `night-tea-1 ${event}`,
    ),
  );
});

it('counts an advertisement by itself when the player leaves it to the service', async () => {
  for (const [mode, count] of [
    ['client', 0],
    ['server', 1],
  ] as const) {
    const manifest = (await client.send('GET', (await session(mode)).manifestUrl)).text;
    const [, media] = manifest.match(/media="(\/ads\/.+?)"/) ?? [];
    for (const piece of ['0', '1']) {
      const address = media.replace('$RepresentationID$', 'video-360').replace('$Number$', piece);
      expect((await client.send('GET', address)).status).toBe(200);
    }
    expect(await reports()).toHaveLength(count);
  }
});

it('lets any free title have advertisements, and none behind a pass', async () => {
  await client.control('settings', { adBreaks: [0, 60] });
  expect(await authorize('harbour-lights-s1e1')).toHaveProperty('custom');
  expect(await authorize('nine-minutes-to-amber')).not.toHaveProperty('custom');
  await client.control('settings', { adBreaks: [] });
  expect(await authorize(FILM)).not.toHaveProperty('custom');
});
