import { afterAll, beforeAll, expect, it } from 'vitest';
import { ContainerType, ContentDecoratorType } from '../../src/types';
import { type RunningServices, startServices } from '../server';
import { createClient } from '../testClient';
import { demoAccounts } from '../ums/demoAccounts';
import { catalogue } from '.';
import { passes } from './passes';

const { titles, channels, collections, storefronts } = catalogue;
const tabs = Object.values(storefronts).flatMap((storefront) => storefront.tabs);
const rails = [...tabs, ...collections].flatMap((page) => page.rails);

let services: RunningServices;
let client: ReturnType<typeof createClient>;
beforeAll(async () => {
  services = await startServices({ quiet: true });
  client = createClient(services);
});
afterAll(() => services.close());

it('uses each identifier once', () => {
  const ids = [...titles, ...channels, ...collections].map(({ id }) => id);
  const railIds = rails.map(({ id }) => id);
  const repeated = (list: string[]) => list.filter((id, index) => list.indexOf(id) !== index);
  expect([...repeated(ids), ...repeated(railIds)]).toEqual([]);
  expect([...ids, ...railIds].filter((id) => !/^[a-z0-9]+(-[a-z0-9]+)*$/.test(id))).toEqual([]);
});

it('names only what exists', async () => {
  const named = [
    ...rails.flatMap(({ items }) => (Array.isArray(items) ? items : [])),
    ...titles.flatMap((title) => [
      ...('trailer' in title && title.trailer ? [title.trailer] : []),
      ...('bonus' in title ? (title.bonus ?? []) : []),
      ...('sports' in title && title.sports?.competition ? [title.sports.competition] : []),
    ]),
    ...channels.flatMap(({ programmes }) => programmes.flatMap(({ shows }) => shows ?? [])),
    ...Object.values(passes).map(({ opens }) => opens),
    ...rails.flatMap(({ seeAllTo = 'tab/' }) => (seeAllTo.startsWith('tab/') ? [] : seeAllTo.split('/')[1])),
    ...demoAccounts.flatMap(({ profiles }) =>
      profiles.flatMap(({ watched = [], favourites = [] }) => [...watched.map(({ id }) => id), ...favourites]),
    ),
  ];
  const { data } = (await client.send('GET', `/cp/content?pageSize=5000&ids=${[...new Set(named)].join(',')}`)).body;
  const found = new Set(data.map(({ id }: { id: string }) => id));
  expect(named.filter((id) => !found.has(id))).toEqual([]);
});

it('has a rail of every kind and decoration, a tab of many pages, and a list of two and a half', () => {
  const sources = rails.map(({ items }) => (typeof items === 'string' ? items.replace(/_\d$/, '') : 'regular'));
  expect(Object.values(ContainerType).filter((type) => !sources.includes(type))).toEqual([]);
  const decorations = new Set<string>(
    rails.flatMap(({ decorators = ['default'], layout = 'carousel' }) => [...decorators, layout]),
  );
  expect(Object.values(ContentDecoratorType).filter((decorator) => !decorations.has(decorator))).toEqual([]);
  expect(storefronts.regular.tabs.filter((tab) => tab.rails.length >= 12).length).toBeGreaterThan(1);
});

it('has a full list of 25 titles, and a programme that ends within two minutes', async () => {
  const { count } = (await client.send('GET', '/cp/rail/home-new?pageSize=10')).body.header;
  expect(count).toBe(25);
  const { data, header } = (await client.send('GET', '/cp/content/airing/live')).body;
  const ends = data.map((airing: Record<string, string>) => Date.parse(airing.sc_ed_dt));
  expect(Math.min(...ends) - Date.parse(header.system_time)).toBeLessThanOrEqual(120_000);
});

it('brings up a page of 40 rails for measuring', async () => {
  await client.control('settings', { storefront: 'archive' });
  const [{ c }] = (await client.send('GET', '/cp/catalog/storefront/landingscreen?cPageSize=100')).body.data.t;
  await client.control('settings', { storefront: 'usual' });
  expect(c.map(({ cd }: { cd: unknown[] }) => cd.length)).toEqual(new Array(40).fill(20));
});

it.each(['regular', 'kids'])('delivers the first items of each full list with its rail (%s)', async (pf) => {
  const audience = pf === 'kids' ? storefronts.kids : storefronts.regular;
  for (const tab of audience.tabs) {
    const path = `/cp/catalog/storefront/landingscreen?cPageSize=100&tid=${tab.id}&pf=${pf}`;
    const [{ c }] = (await client.send('GET', path)).body.data.t;
    expect(c).toHaveLength(tab.rails.length);
    for (const rail of c) {
      const [{ cu, count }] = rail.i;
      const full = (await client.send('GET', `${cu}?pageSize=1000&pf=${pf}`)).body;
      expect([full.data.length, full.header.count]).toEqual([count, count]);
      expect(full.data.slice(0, rail.cd.length)).toEqual(rail.cd);
    }
  }
});

it.each([0, 3, 7, 11, 16, 21, 30])(
  'has something live, to come and to watch again %i hours after the start',
  async (hours) => {
    await client.control('settings', { clockOffsetMs: hours * 3_600_000 });
    const get = async (path: string) => (await client.send('GET', `/cp/content/${path}`)).body;
    const featured = await get('liveevent/featured');
    const now = Date.parse(featured.header.system_time);
    const live = featured.data.filter(
      (event: Record<string, string>) => Date.parse(event.ev_st_dt) <= now && now < Date.parse(event.ev_ed_dt),
    );
    expect(live.length).toBeGreaterThan(0);
    expect(featured.data.length).toBeGreaterThan(live.length);
    expect((await get('liveevent/replay')).data.length).toBeGreaterThan(0);
    const airings = (await get('airing/live')).data;
    expect(airings.map(({ cid }: { cid: string }) => cid)).toEqual(channels.map(({ id }) => id));
  },
);

it("shows kids what asks for an adult's guidance only where that's allowed", async () => {
  const titlesFor = async (query: string) => {
    const { data } = (await client.send('GET', `/cp/rail/kids-hero?pf=kids${query}`)).body;
    return data.map(({ id }: { id: string }) => id);
  };
  expect(await titlesFor('')).not.toContain('paper-comets');
  expect(await titlesFor('&allowpg=true')).toContain('paper-comets');
});

it('lets a live event begin and end when somebody wants to see it', async () => {
  const state = async () => {
    const event = (await client.send('GET', '/cp/content/urn/resource/catalog/liveevent/midnight-mile')).body.data;
    return [event.ev_st_dt, event.ev_ed_dt].map((time) => Date.parse(time) > Date.now());
  };
  await client.control('reset', {});
  await client.control('event', { id: 'midnight-mile', startsInSeconds: 30, seconds: 60 });
  expect(await state()).toEqual([true, true]);
  await client.control('event', { id: 'midnight-mile', startsInSeconds: -30, seconds: 60 });
  expect(await state()).toEqual([false, true]);
  expect((await client.control('event', { id: 'paper-comets', startsInSeconds: 0, seconds: 60 })).status).toBe(404);
});
