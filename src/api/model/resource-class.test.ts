/*
 * Checks the content record from its inputs to its other forms. The first group builds records
 * from service items and compares derived fields; the next ones cover the getters, records of
 * adapted items, and the trips to JSON, adapted and plain forms. Nothing is mocked: records are
 * built through the real constructor and factories, so the steps, getters and conversions behind
 * them are tested along with the class.
 */
import { describe, expect, it } from 'vitest';
import type { AdaptedResource, RawContainer, RawResource, ResourceFields } from '../../types';
import { personalizationAdapter } from './personal-rails';
import { ResourceClass } from './resource-class';

/**
 * Builds a localized text in the service's form, one entry per language, with Tamil only when it
 * is given.
 */
const text = (en: string, ta?: string) => [{ lang: 'en', n: en }, ...(ta ? [{ lang: 'ta', n: ta }] : [])];
const record = (raw: RawResource, adaptedData?: AdaptedResource) => new ResourceClass({ rawData: raw, adaptedData });

describe('a record made from a service item', () => {
  // Each row holds a name, a service item and the fields expected of it. Only the named fields are
  // compared, so a row says nothing about the rest of the record.
  it.each<[string, object, Partial<ResourceFields>]>([
    ['nothing', {}, { id: '', contentType: 'none', formattedRuntime: '', isPremium: false, isPublished: false }],
    ['a single language', { acl: 'en' }, { languages: ['en'] }],
    ['a run time', { rt: 5400 }, { runtime: 5400, formattedRuntime: '1h 30m' }],
    ['a numeric rating', { rat: [{ v: 16 }] }, { rating: '16' }],
    ['a recording flag beside its textual form', { de: true, dvr_te: 'false' }, { isDvrEnabled: true }],
    ['only the textual recording flag', { dvr_te: 'TRUE' }, { isDvrEnabled: true }],
    ['another textual recording flag', { dvr_te: 'later' }, { isDvrEnabled: undefined }],
    ['no packages', { ent: [] }, { isPremium: false, entitlements: undefined }],
    ['packages', { ent: [{ sp: 'p1' }, { sp: ['p2', 'p3'] }] }, { isPremium: true, entitlements: ['p1', 'p2', 'p3'] }],
    ['a free package among others', { ent: [{ sp: 'p1' }, { sp: ['urn:package:free'] }] }, { isPremium: false }],
    ['one outside identifier', { ex_id: 'x1' }, { externalId: 'x1', externalIds: undefined }],
    [
      'several outside identifiers',
      { ex_id: [{ t: 'imdb', v: 'tt1' }] },
      { externalId: undefined, externalIds: [{ type: 'imdb', value: 'tt1' }] },
    ],
    ['an episode number without a series', { epnum: 3 }, { seriesInfo: undefined }],
    ['flags as texts', { aud_desc: ' TRUE ', cc: 'yes' }, { audDesc: true, cc: false }],
    ['a flag that is a number', { aud_desc: 1 }, { audDesc: undefined }],
    [
      'texts for the details page',
      {
        cust_pdp_attrs: [
          { k: 'expire_display_text', v: '#f00|Last days|x' },
          { k: 'upcoming_display_text', v: '#0f0' },
        ],
      },
      {
        pdpExpiryText: { colorCode: '#f00', text: 'Last days' },
        pdpUpComingText: { colorCode: '#0f0', text: undefined },
      },
    ],
    ['image keys that are none', { ia: ['0-2x3', 2, null, {}] }, { supportedImageAspectRatios: ['0-2x3'] }],
    ['markers in an unexpected form', { mar: {} }, { markers: [] }],
  ])('with %s', (_, raw, fields) => expect(record(raw)).toMatchObject(fields));

  it('counts an availability only when the service says it as a text', () => {
    expect(record({ avail: { is_available: 'true' } }).availability?.isAvailable).toBe(true);
    // The cast gets a boolean past the type, which allows only a text here.
    expect(record({ avail: { is_available: true as never } }).availability?.isAvailable).toBe(false);
  });

  it('keeps each date with the text that it was read from', () => {
    const { startDate, startDateRaw, endDate, endDateRaw, eventStartDate } = record({
      st_dt: '2027-01-05T10:00:00Z',
      ed_dt: 'soon',
    });
    // Date.UTC counts months from 0, so 0 is January.
    expect([startDate?.getTime(), startDateRaw]).toEqual([Date.UTC(2027, 0, 5, 10), '2027-01-05T10:00:00Z']);
    // An unreadable text still gives a Date, whose time is NaN, and the text itself is kept beside
    // it.
    expect([endDate?.getTime(), endDateRaw]).toEqual([Number.NaN, 'soon']);
    expect(eventStartDate).toBeUndefined();
  });

  it('ignores an adapted item except for what the service item cannot say', () => {
    // Three of these values should come through and two should not, depending on whether the field
    // or getter may fall back to the adapted item.
    const adapted: AdaptedResource = {
      releaseYear: 1999,
      isDvrEnabled: true,
      updatedTime: 'then',
      getTitle: () => 'adapted',
      getCustomTag1: () => 'adapted',
    };
    // The key is present but undefined, which must count the same as missing: the adapted year
    // 1999 may not fill the gap.
    const both = record({ r: undefined }, adapted);
    expect(both).toMatchObject({ releaseYear: undefined, isDvrEnabled: true, updatedTime: 'then' });
    // The title comes from the service item alone and is empty, while a custom tag whose key is
    // missing is left to the adapted item.
    expect([both.getTitle(), both.getCustomTag1()]).toEqual(['', 'adapted']);
  });
});

describe('the getters', () => {
  it('are members of the record, so that a copy answers like the record', () => {
    // The title has both languages but the genres only Tamil, so that a missing translation can be
    // seen.
    const original = record({ lon: text('Home', 'வீடு'), log: [{ lang: 'ta', n: ['நாடகம்'] }] });
    // The getter is taken off and the rest is spread into a new object, so neither is called on
    // the record. They answer only because each getter is bound to its record.
    const { getTitle, ...copy } = { ...original, progressOffset: 5 };
    expect([getTitle('ta'), getTitle(), copy.getGenres('ta'), copy.getGenres()]).toEqual(['வீடு', 'Home', ['நாடகம்'], []]);
    // Object.keys lists own members only, so getRawData and getAdaptedData, which sit on the
    // prototype, don't count. A new getter in the constructor changes this number.
    expect(Object.keys(original).filter((key) => key.startsWith('get'))).toHaveLength(24);
  });

  it('leave a record with few enough members to be copied at once', () => {
    // Each card copies its record twice. From 128 members on, a browser takes some 20 times as long for that. The records
    // of a viewer's own rails have the most, and a browser goes by the first that it sees.
    const [longest] = personalizationAdapter([{ tag: 'favorite', data: [{ info: { id: 'ferry' } }] }]).favorite
      .resources;
    // Members set to undefined count as well, so each assignment added to the constructor uses up
    // some of this room.
    expect(Object.keys(longest).length).toBeLessThan(128);
  });

  it('take the subtitle of the programme only when the item has none of its own', () => {
    const pgm = { losn: text('Programme') };
    expect(record({ pgm }).getSubtitle()).toBe('Programme');
    // An empty list is still a subtitle of the item's own, as only null and undefined lead on to
    // the programme.
    expect(record({ pgm, losn: [] }).getSubtitle()).toBe('');
  });

  it('answer the first matching entitlement, also when that is the one for all countries', () => {
    // The entry for all countries stands first on purpose: with the two swapped, the answer for NZ
    // would be 'more'.
    const ent = [
      { con: 'all', prd: 'basic', sp: 'p1' },
      { con: 'NZ', prd: 'more', sp: 'p2' },
    ];
    expect(record({ ent }).getEntitlements('NZ')).toEqual({
      countryCode: 'all',
      product: 'basic',
      servicePackage: 'p1',
    });
    // An empty list gives an object whose three members are undefined, which toEqual treats as
    // equal to {}.
    expect(record({ ent: [] }).getEntitlements('NZ')).toEqual({});
    // Without a list the lookup goes on to the stored answers, which are empty for a record
    // without an adapted item.
    expect(record({}).getEntitlements('NZ')).toBeUndefined();
  });

  it('build the caption with the adapter of the caller, and the rating tags in their order', () => {
    // Carries a premium flag, a sound format and an age rating together, to show the order of
    // their tags.
    const item = record({ r: 2026, log: [{ lang: 'en', n: ['Drama'] }], pr: true, aq: 'atmos', rat: [{ v: 'M' }] });
    // The adapter gets a reader for localized lists, the language and the service item. The parts
    // that it returns are joined with a dot.
    expect(item.getCaptionMetadata('en', (read, lang, raw) => [String(raw.r), ...read(raw.log, lang)])).toBe(
      '2026 • Drama',
    );
    // Without an adapter the caption is empty, although the item has a year and a genre.
    expect(item.getCaptionMetadata()).toBe('');
    expect(item.getRatingMetadata()).toEqual([
      { rating: 'Premium', ratingIcon: 'premium_rating' },
      { rating: 'Dolby Atmos', ratingIcon: 'dolby' },
      { rating: 'M', ageRating: true },
    ]);
    // An adapter's list replaces the built-in tags altogether, even when it is empty.
    expect(item.getRatingMetadata(() => [])).toEqual([]);
  });
});

describe('a record made from an adapted item', () => {
  it('needs one of the two inputs', () => {
    expect(() => new ResourceClass({})).toThrow('Either rawData or adaptedData must be provided');
    // One field is enough for an adapted item; the others take their empty forms.
    expect(ResourceClass.fromAdaptedData({ id: 'a' })).toMatchObject({ id: 'a', contentType: 'none' });
  });

  it('keeps what its getters answered, and survives one that fails', () => {
    const item = ResourceClass.fromAdaptedData({
      getTitle: (lang) => `title ${lang}`,
      getDescription: (lang) => {
        // Fails for one of the ten stored languages, so the other nine must still be kept.
        if (lang === 'fr') throw new Error('no French');
        return 'text';
      },
      getEntitlements: (countryCode) => ({ countryCode }),
    });
    // One answer for each stored language, and below one for each stored country.
    expect(Object.keys(item.storedTitleByLang)).toHaveLength(10);
    expect(Object.keys(item.storedEntitlementsByCountry)).toHaveLength(12);
    // The key itself has to be absent, not just undefined.
    expect(item.storedDescriptionByLang).not.toHaveProperty('fr');
    // The item has no getter for genres, so its plain form shows the empty default.
    expect(item.toSerializableObject()).toMatchObject({ titles: { de: 'title de' }, genres: {} });
  });
});

describe('the forms of a record', () => {
  it('come back from their text', () => {
    const raw = { id: 'a', lon: text('Home', 'வீடு'), st_dt: '2027-01-05T10:00:00Z' };
    const item = ResourceClass.fromRawData(raw);
    // The text is that of the service item itself, without any derived field.
    expect(item.toJSON()).toBe(JSON.stringify(raw));
    // The text has a title under the service's key, which is how fromJSON knows it for a service
    // item.
    expect(ResourceClass.fromJSON(item.toJSON()).getTitle('ta')).toBe('வீடு');
    // Image keys alone are enough to be read as a service item, so the poster is derived from
    // them.
    expect(ResourceClass.fromJSON('{"ia":["0-2x3"]}')).toMatchObject({
      contentType: 'none',
      images: { poster: '0-2x3' },
    });
    // None of the telling keys is there, so the data is taken as an adapted item and its
    // contentType is used as it stands.
    expect(ResourceClass.fromJSON('{"id":"a","contentType":"movie"}')).toMatchObject({ id: 'a', contentType: 'movie' });
    // The error of JSON.parse reaches the caller unchanged.
    expect(() => ResourceClass.fromJSON('{')).toThrow(SyntaxError);
  });

  it('carry the getters of the first record into an adapted one, but not its rail', () => {
    const container: RawContainer = { id: 'rail', lon: text('Rail'), i: [{ cu: 'all' }] };
    const first = ResourceClass.fromRawData({ id: 'a', lon: text('Home', 'வீடு'), rt: 60 }, container);
    // The second record has no service item, so its Tamil title must come from the getter carried
    // over: Tamil isn't among the stored languages.
    const second = ResourceClass.fromAdaptedData(first.toAdaptedResource());
    expect([second.id, second.runtime, second.getTitle('ta')]).toEqual(['a', 60, 'வீடு']);
    // The first record has the rail's id, the second has no rail data at all.
    expect([first.containerExtraData?.containerId, second.containerExtraData]).toEqual(['rail', undefined]);
  });

  it('hold no getters when plain', () => {
    const plain = record({ id: 'a', lon: text('Home'), st_dt: '2027-01-05T10:00:00Z' }).toSerializableObject();
    expect(Object.entries(plain).filter(([, value]) => typeof value === 'function')).toEqual([]);
    // The titles are empty although the item has one, because the plain form shows stored answers,
    // and those exist only for adapted items.
    expect(plain).toMatchObject({ id: 'a', nu: '', titles: {}, entitlementsByCountry: {} });
    expect(plain).not.toHaveProperty('startDateRaw');
  });

  it('keep the see-all address by the rule of their factory', () => {
    // The rail has an address of its own and another in its item, so the result tells which one a
    // factory chose.
    const container = { con_sa: { ty: 'grid', nu: 'own' }, i: [{ cu: 'list' }] } as RawContainer;
    expect(ResourceClass.fromRawData({}, container).containerExtraData?.containerSeeAllNu).toBe('own');
    expect(ResourceClass.fromAdaptedData({}, undefined, container).containerExtraData?.containerSeeAllNu).toBe('list');
    // With neither an address nor items, the field stays undefined instead of causing an error.
    expect(ResourceClass.fromRawData({}, { i: [] }).containerExtraData?.containerSeeAllNu).toBeUndefined();
  });
});
