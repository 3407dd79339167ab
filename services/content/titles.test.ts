/*
 * Checks, against running services, where a viewer goes on with a series and which profiles can
 * see a title. One server and one client serve all tests here, and a reset runs before each test,
 * so a test has to set up its own bookmarks and renamed titles.
 */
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

/**
 * Signs in and returns a sender bound to the headers of that profile, which hands back just the
 * data of a reply.
 */
const viewer = async (email: string) => {
  const { tokens, reply } = await client.signIn(email);
  const headers = await client.profileHeaders(tokens.accessToken, reply.contactID);
  return async (method: string, path: string, body?: unknown) =>
    (await client.send(method, `/cp/user/${path}`, body, headers)).body.data;
};

it('goes on with a series where it was left, and with an episode on the air where it is', async () => {
  const tom = await viewer('tom@example.com');
  const next = async (id: string) => (await tom('GET', `smartwatch/tvseries/${id}`))[0];
  expect(await next('house-of-neem')).toMatchObject({ cty: 'airing', cid: 'wexa-tamil', de: true });

  // The offset is in milliseconds: the episode is left at 20 seconds, and that now wins over the
  // airing.
  await tom('PUT', 'bookmark/create', { itemId: 'house-of-neem-s1e1', offset: 20_000 });
  expect(await next('house-of-neem')).toMatchObject({ id: 'house-of-neem-s1e1', offset: 20_000 });
  expect(await tom('GET', 'bookmark/lookup/house-of-neem')).toMatchObject({ episodeId: 'house-of-neem-s1e1' });

  // Without an offset the episode counts as watched to its end, so the series goes on with s1e2.
  await tom('PUT', 'bookmark/create', { itemId: 'house-of-neem-s1e1' });
  expect((await next('house-of-neem')).id).toBe('house-of-neem-s1e2');
});

it('shows a title under its new name, and only to profiles that it is for', async () => {
  const title = (id: string, profile: string) =>
    client.send('GET', `/cp/content/urn/resource/catalog/${id}?${profile}`);
  const { ut } = (await title('movie/paper-comets', 'pf=regular')).body.data;
  const poster = async () => (await fetch(`${services.url}/img/image/paper-comets/0-16x9?width=320`)).text();
  // Has to be fetched before the renaming, or there would be no earlier picture to compare with.
  const oldPoster = await poster();
  await client.control('settings', { renamed: { 'paper-comets': 'Paper Comets Return' } });
  const renamed = (await title('movie/paper-comets', 'pf=regular')).body.data;
  expect(renamed.lon).toEqual([{ lang: 'en', n: 'Paper Comets Return' }]);
  // Clients keep cards and pictures of what hasn't changed.
  expect(renamed.ut > ut).toBe(true);
  expect(await poster()).not.toBe(oldPoster);
  expect((await title('movie/paper-comets', 'pf=kids')).status).toBe(404);
  // allowpg widens what the kids profile gets: the film refused just before is now found, and so
  // is its trailer.
  expect((await title('movie/paper-comets', 'pf=kids&allowpg=true')).status).toBe(200);
  expect((await title('trailer/paper-comets-trailer', 'pf=kids&allowpg=true')).status).toBe(200);
  expect((await title('tvepisode/harbour-lights-s1e1', 'pf=kids')).status).toBe(404);
});
