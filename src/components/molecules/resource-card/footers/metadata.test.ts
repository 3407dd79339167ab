/*
 * Checks the card texts with the clock frozen at noon on 1 May 2026: the line of search results,
 * the line of sports and news rails, sports titles and the expiry notice. Expected words come from
 * the initial strings of the localization slice, so changing those strings can break these tests.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { cardRecord } from '../../../../../test/card-records';
import { localizationSlice } from '../../../../localization';
import { getSportsTitle as getOverlaySportsTitle } from '../sports-title';
import { getExpiryMetaData, getFooterTitle, getMetadata } from './metadata-formatters';
import { getSportsNewsMetadata } from './sports-news-metadata';

const { uiLibrary } = localizationSlice.getInitialState().strings;
/**
 * An unknown key gives an empty text, which the formatters drop from a joined line.
 */
const text = (key: string) => String(uiLibrary[key] ?? '');
/** Noon in the test's own time zone, so that days don't depend on it. */
const NOON = new Date(2026, 4, 1, 12).getTime();
/**
 * Counts from NOON and not from the clock, because the tables below are built before beforeEach
 * sets the fake time.
 */
const hours = (count: number) => new Date(NOON + count * 3_600_000).toISOString();

// Without a frozen clock, "Today" and "3 days ago" would depend on when the tests run.
beforeEach(() => void vi.useFakeTimers({ now: NOON }));
afterEach(() => void vi.useRealTimers());

/**
 * Noon plus 7.5 and 9 hours: 7:30pm to 9:00pm on the same day.
 */
const event = { cty: 'liveevent', ev_st_dt: hours(7.5), ev_ed_dt: hours(9) };

it.each([
  ['a film', cardRecord({ r: 2024 }, { genres: ['Drama'], moods: ['Dark'] }), '2024 • Drama, Dark'],
  ['a film without genres', cardRecord({ r: 2024 }), '2024 • '],
  ['a competition', cardRecord({ cty: 'competition' }), 'Sport Competition'],
  ['a news clip', cardRecord({ cty: 'newsclip', pgm_sub_ty: 'Bulletin', lws: hours(0) }), 'Bulletin • 1 May 2026'],
  ['a highlight', cardRecord({ cty: 'sporthighlight', lws: hours(0) }), 'HIGHLIGHTS • 1 May 2026'],
  ['an event tonight', cardRecord(event), 'Today • 7:30pm - 9:00pm'],
  ['an event without an end', cardRecord({ cty: 'liveevent', ev_st_dt: hours(24) }), 'Tomorrow'],
  ['an event next week', cardRecord({ cty: 'liveevent', ev_st_dt: hours(24 * 7) }), 'FRI 8 MAY'],
  ['an event without a date', cardRecord({ cty: 'liveevent' }), ''],
  ['anything else', cardRecord({ cty: 'sportshow' }, { genres: ['Rugby', 'Sport'] }), 'Rugby'],
])('search results tell of %s', (_, record, line) => {
  expect(getMetadata(record, text).metaData).toBe(line);
});

describe('rails of sports and news', () => {
  const line = (record: ReturnType<typeof cardRecord>, decorators: string[] = [], useDecorator = false) =>
    getSportsNewsMetadata({ record, decorators, style: { useDecorator }, text });
  // A negative count puts the release in the future.
  const replay = (hoursAgo: number) => cardRecord({ cty: 'event', lws: hours(-hoursAgo) }, { genres: ['Rugby'] });

  // 13 hours before noon is 11pm of the day before, hence "Yesterday" although no full day has
  // passed. 96 hours are 4 days, one more than the rail counts, so the date appears; -30 hours is
  // 6pm tomorrow and gives a date too.
  it.each([
    [0, 'REPLAY • Today'],
    [13, 'REPLAY • Yesterday'],
    [72, 'REPLAY • 3 days ago'],
    [96, 'REPLAY • 27 April 2026'],
    [-30, 'REPLAY • 2 May 2026'],
  ])('%s hours after the release', (hoursAgo, expected) => {
    expect(line(replay(hoursAgo)).metaData).toBe(expected);
  });

  it('shout when an event is', () => {
    expect(line(cardRecord(event)).metaData).toBe('TODAY • 7:30 pm - 9:00 pm');
  });

  it('name the genre on a detail rail, and how long a replay stays on a replay rail', () => {
    expect(line(replay(0), ['detail_rail'], true).metaData).toBe('Rugby • Today');
    // The expiry text takes the place of the date and brings its own colour.
    const expiring = { ...replay(0), pdpExpiryText: { text: '2 days left', colorCode: '#f00' } };
    expect(line(expiring, ['replay_highlights_rail'])).toEqual({
      metaData: 'REPLAY • ',
      subMetaData: '2 days left',
      subMetaDataStyle: { style: { color: '#f00' } },
    });
  });
});

it.each([
  [{ stage: 'Semi', description: 'A v B' }, 'Cup: Semi - A v B | League', 'Cup: Semi - A v B'],
  [{ stage: 'Semi' }, 'Cup: Semi - League', 'Cup: Semi'],
  [{ description: 'A v B' }, 'Cup: A v B | League', 'Cup: A v B'],
  [{}, 'Cup: League', 'Cup'],
])('names sports with %o', (texts, withLeague, overPicture) => {
  // The league is set on each record, yet only the footer's title may show it; the overlay's title
  // leaves it out.
  const record = cardRecord({ cty: 'event', spt_lg: 'League' }, { title: 'Cup', ...texts });
  expect([getFooterTitle(record), getOverlaySportsTitle(record)]).toEqual([withLeague, overPicture]);
});

it.each([
  [0, 5, { subMetaData: '5 hours left to view', subMetaDataStyle: { textColorToken: 'error' }, eventDate: '' }],
  [0, 1, { subMetaData: '1 hour left to view' }],
  [3, 0, { subMetaData: '3 days left to view', subMetaDataStyle: { textColorToken: 'warning' } }],
  [5, 0, { subMetaData: '', eventDate: '5 days left to view' }],
  [8, 0, { subMetaData: '', eventDate: '' }],
])('%s days and %s hours before the end', (days, hoursLeft, expected) => {
  // The limit is 7 days. toMatchObject lets a row list only the fields it is about.
  expect(getExpiryMetaData(days, hoursLeft, 7, text)).toMatchObject(expected);
});
