import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { GetCardStyle, RawContainer, RawResource } from '../../types';
import { adaptCatalogResponse, type RawCatalog } from './catalog';
import { mapChannelInfo } from './channel-info';
import { adaptCollections } from './collection';
import { adaptContainer } from './container';
import { adaptEpgChannel } from './epg-channel';
import { personalizationAdapter } from './personal-rails';
import { isContentPremium } from './premium';
import { mapProgramInfo } from './program-info';
import { adaptSeriesMetadata } from './season';
import { adaptSystemMessage } from './system-message';

const noStyle = () => undefined;
const en = <Value>(n: Value) => [{ lang: 'en', n }];
const items = (count: number) => Array.from({ length: count }, (_, index) => ({ id: `item-${index}` }));

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2027-01-05T12:00:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
});

describe('a rail', () => {
  const rail: RawContainer = { id: 'r', lon: en('Rail'), cd: items(10), i: [{ count: 20, cu: 'all' }] };

  it('ends in a see-all entry when the service holds more, and numbers its records', () => {
    const { resources, hasSeeAll } = adaptContainer(rail, noStyle, 3);
    expect(resources.map(({ analyticsParams }) => analyticsParams?.resourcePosition)).toEqual([...Array(11).keys()]);
    expect(resources[10]).toMatchObject({
      id: 'viewAll',
      resContainerType: 'Collection',
      collectionLayout: 'grid',
      containerExtraData: { containerSeeAllNu: 'all' },
      analyticsParams: { containerPosition: 3, containerID: 'r', containerName: 'Rail' },
    });
    expect(hasSeeAll).toBe(true);
  });

  it.each<[string, RawContainer, boolean, number]>([
    ['a banner', { ...rail, lo: 'banner' }, true, 10],
    ['a rail whose caller wants none', rail, false, 10],
    ['an empty rail', { ...rail, cd: [] }, true, 0],
    ['a complete rail', { ...rail, i: [{ count: 10 }] }, true, 10],
  ])('has no see-all entry in %s', (_, container, append, length) => {
    expect(adaptContainer(container, noStyle, 0, append).resources).toHaveLength(length);
  });

  it('asks once for its card style, with the raw looks', () => {
    const getCardStyle = vi.fn<GetCardStyle>(() => ({ cardTemplate: 'cardTemplate1' }));
    const container = adaptContainer(
      { ...rail, s: 'large', cd: [{ ty: 'Collection', cty: 'movie' }] },
      getCardStyle,
      2,
    );
    expect(container).toMatchObject({ cardStyle: { cardTemplate: 'cardTemplate1' }, layout: 'carousel' });
    expect(container.containerLayout).toBeUndefined();
    expect(getCardStyle.mock.calls).toEqual([
      [
        {
          aspectRatio: '0-16x9',
          containerIndex: 2,
          containerCardStyle: 'large',
          resourceContainerType: 'Collection',
          resourceType: 'movie',
          noOfResources: 1,
        },
      ],
    ]);
  });

  it.each([
    [{ enable: true }, true],
    [{ enable: true, ed_dt: '2027-01-05T11:59:00Z' }, false],
    [{ enable: true, st_dt: '2027-01-05T12:01:00Z' }, false],
    [{ enable: false }, false],
  ])('knows whether its sponsorship runs: %o', (spr, isSponsorActive) => {
    expect(adaptContainer({ spr }, noStyle, 0).sponsoredData).toMatchObject({ isSponsorActive });
  });
});

it('calls an item premium unless one of its packages is free', () => {
  const free = 'urn:package:free';
  expect([undefined, [], [{ sp: 'x' }, { sp: [free, 'x'] }], [{ sp: free }]].map(isContentPremium)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

describe('a catalog', () => {
  const adapt = (data: Partial<RawCatalog>, code: unknown = 0) =>
    adaptCatalogResponse({ header: { code: code as number }, data: { id: 'c', ...data } }, noStyle);

  it('takes the paging of the first tab that has one', () => {
    const { catalog } = adapt({ t: [{ id: '1' }, { id: '2', pagination: { start: 1, rows: 10, count: 25 } }] });
    expect(catalog.pagination).toEqual({ currentPage: 1, pageSize: 10, totalItems: 25, totalPages: 3 });
    expect(catalog.tabs.map(({ pagination }) => pagination?.totalPages)).toEqual([undefined, 3]);
  });

  it('gives tabs their defaults, and counts only the number 0 as success', () => {
    const { catalog, requestInfo } = adapt({ t: [{ id: '1' }] }, '0');
    expect(requestInfo.isSuccess).toBe(false);
    expect(catalog.tabs[0]).toMatchObject({ urlName: '', containers: [], endDate: new Date() });
    expect(catalog.tabs[0].startDate.getTime()).toBeNaN();
  });

  it('reads keywords in their own language only', () => {
    const { seo } = adapt({ seo: { lon: en('Title'), lok: en(['a']) } }).catalog;
    expect([seo?.getKeywords(), seo?.getKeywords('ta'), seo?.getTitle('ta')]).toEqual([['a'], [], 'Title']);
  });

  it('cannot be read without its data', () => {
    expect(() => adaptCatalogResponse({ header: { code: 0 }, data: undefined as never }, noStyle)).toThrow(TypeError);
  });
});

it('makes a collection a plain record with the getters of its item', () => {
  const [, second] = adaptCollections([{}, { id: 'b', lon: en('B'), c: [{}, { cd: items(1) }] }], noStyle);
  expect(second).toMatchObject({
    imageAspectRatio: '0-16x9',
    analyticsParams: { resourcePosition: 1, collectionID: 'b', collectionName: 'B' },
  });
  expect(second.getTitle('ta')).toBe('B');
  expect(second.containers[1].resources[0].analyticsParams?.containerPosition).toBe(1);
  expect(second).not.toHaveProperty('getRawData');
});

describe('the channel and programme of an airing', () => {
  it('fill what the raw channel lacks from the earlier record', () => {
    const fallback = mapChannelInfo({ ex_id: 'old', cs: 'OLD', de: true, lon: en('Old') });
    expect(mapChannelInfo({ ex_id: '', de: false }, fallback, 'cid')).toMatchObject({
      id: 'old',
      externalId: '',
      callSign: 'OLD',
      dvrEnabled: false,
    });
    expect(mapChannelInfo({ ex_id: '' }, undefined, 'cid')).toMatchObject({ id: 'cid', callSign: '' });
    expect(mapChannelInfo({}, fallback)?.getTitle()).toBe('Old');
    expect(mapChannelInfo(undefined, fallback)).toBe(fallback);
  });

  it('read the programme by its own rules for genres, moods and flags', () => {
    const fallback = mapProgramInfo({ lom: en(['calm']), log: en(['News']) });
    const program = mapProgramInfo(
      { log: [{ lang: 'en', n: ['Drama', 'Crime'] }], lom: [{ lang: 'ta', n: ['x'] }], cc: true as never },
      { fallback, programId: 'p' },
    );
    expect(program).toMatchObject({ id: 'p', contentType: 'program', closedCaptioning: false });
    expect([program?.getGenre?.(), program?.getGenre?.('ta'), program?.getMood?.(), program?.getTitle()]).toEqual([
      'Drama, Crime',
      '',
      [],
      '',
    ]);
    expect(mapProgramInfo({})?.closedCaptioning).toBeUndefined();
  });

  it('make the guide', () => {
    const channel = adaptEpgChannel({
      lon: en('One'),
      airing: [{ pgm: { lon: en('News') } }, { ch: { ia: ['3-1x1'] } }],
    });
    expect(channel).toMatchObject({ id: '', supportedChannelImageAspectRatios: undefined });
    expect(channel.programs.map((program) => program.analyticsParams)).toEqual([
      { resourcePosition: 0 },
      { resourcePosition: 1 },
    ]);
    expect(channel.programs[0].programInfo?.getTitle()).toBe('News');
  });
});

it('keeps the positions of a personal rail when an item has no content', () => {
  const info = { lon: en('A') };
  const rails = personalizationAdapter([
    { tag: 'favorite', data: [] },
    { tag: 'favorite', lon: [{ lang: 'ta', n: 'பிடித்தவை' }], data: [{ info, offset: 5 }, {}, { info }] },
  ]);
  expect(rails.favorite.resources).toMatchObject([
    { progressOffset: 5, analyticsParams: { resourcePosition: 0, containerName: 'பிடித்தவை' } },
    { analyticsParams: { resourcePosition: 2 } },
  ]);
});

it('marks a season exclusive only when it has tags, and with advertising only by the exact text', () => {
  expect(adaptSeriesMetadata({ id: 's', tg: ['exclusive'], ad: 'true' })).toMatchObject({
    isExclusive: true,
    adsEnabled: true,
  });
  expect(adaptSeriesMetadata({ id: 's', ad: 'TRUE' })).toMatchObject({ isExclusive: undefined, adsEnabled: false });
});

it.each([
  [undefined, true, 'dismissible'],
  ['', true, ''],
  ['dismissible', true, 'dismissible'],
  ['blocking', false, 'blocking'],
])('reads the type %o of a system message', (ty, isDismissible, notificationType) => {
  expect(adaptSystemMessage({ ty })).toMatchObject({
    isDismissible,
    notificationType,
    stage: 'launch',
    lookupOrder: 0,
  });
});

describe('something that is not what it should be', () => {
  const text = en('Title');
  const item: RawResource = {
    id: 'a',
    lon: text,
    log: en(['Drama']),
    ia: ['0-16x9'],
    locs: [{ id: 'p', lon: text, ia: ['0-1x1'] }],
    mar: [{ t: 'intro' as never, m_st: 1, m_ed: 2 }],
    ent: [{ con: 'nz', sp: ['x'] }],
    rat: [{ v: 'PG' }],
    ex_id: [{ t: 'x', v: '1' }],
    cust_spr_tg: [{ id: 's', lon: text, dt: [], ia: [] }],
    cust_pdp_attrs: [{ k: 'expire_display_text', v: '#fff|Soon' }],
    appliesif: { reg: ['nz'], dt: [] },
    ch: { lon: text, ia: ['0-1x1'] },
    pgm: { lon: text, log: en(['News']), locs: [{ id: 'p' }], rat: [{ v: 'PG' }] },
  };
  const rail: RawContainer = {
    id: 'r',
    lon: text,
    cd: [item, { id: 'b' }],
    i: [{ count: 2 }],
    con_dcr: [],
    diar: [{ dt: 'tv' as never, iar: '0-1x1' }],
    spr: { enable: true, ia: ['0-1x1'], lon: text },
  };
  const WRONG = [null, '', 'text', {}, [], [null], [''], 7];

  /** Reads a record as screens do, getters included. */
  const draw = (record: object) => {
    for (const value of Object.values(record)) if (typeof value === 'function') value.call(record);
  };

  it('in a title or its rail costs neither the title nor the rail', () => {
    for (const wrong of WRONG) {
      for (const key of Object.keys(item)) {
        const { resources } = adaptContainer({ ...rail, cd: [{ ...item, [key]: wrong }, { id: 'b' }] }, noStyle, 0);
        expect(resources.map(({ id }) => id)).toContain('b');
        resources.forEach(draw);
      }
      for (const key of Object.keys(rail)) draw(adaptContainer({ ...rail, [key]: wrong }, noStyle, 0));
    }
  });

  it('among records costs only itself', () => {
    const t = [null, { id: 'home', c: [null, { ...rail, cd: [null, '', item, []] }] }, { id: 'films', c: '' }] as never;
    const { tabs } = adaptCatalogResponse({ header: { code: 0 }, data: { id: 'c', t } }, noStyle).catalog;
    expect(
      tabs.map(({ id, containers }) => [id, containers.map(({ resources }) => resources.map((r) => r.id))]),
    ).toEqual([
      ['home', [['a']]],
      ['films', []],
    ]);
    expect(adaptEpgChannel({ cid: 'one' })).toMatchObject({ id: 'one', programs: [] });
    expect(
      personalizationAdapter([null, { tag: 'favorite', data: [null, { info: item }] }] as never).favorite.resources,
    ).toMatchObject([{ id: 'a' }]);
  });
});
