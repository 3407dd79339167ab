/*
 * Checks the functions behind the heroes without rendering: the line below a title, the buttons of
 * a wide hero, and the guess at the title's size. Records are bare objects with just what the
 * cases need, and the clock stands at NOW, so that today, tomorrow and running events have fixed
 * meanings.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { needsSmallLetters } from './HeaderMetadata';
import { getHeroButtons } from './hero-buttons';
import { getHeroMetadata } from './use-hero-metadata';

const NOW = new Date(2027, 0, 1, 12, 0);
/**
 * Local times in January 2027, like NOW, so that the results don't hang on the machine's time
 * zone.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2027, 0, day, hour, minute);
const WORDS = { today: 'Today', tomorrow: 'Tomorrow' };
/**
 * The empty genre checks that blanks leave no double separator. The given fields come last, so a
 * case can replace the methods as well.
 */
const record = (contentType: string, fields: object = {}) =>
  ({
    contentType,
    getGenres: () => ['Drama', '', 'Crime'],
    getMoods: () => ['Tense'],
    ...fields,
  }) as unknown as ResourceRecord;
const event = (start?: Date, end?: Date) => record('liveevent', { eventStartDate: start, eventEndDate: end });
const replay = { isDvrEnabled: true, eventReplayEndDate: at(2, 0) };

// Vitest runs the returned function after each test, which brings the real clock back.
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  return () => vi.useRealTimers();
});

// Runtimes are in seconds: 3900 is 65 minutes, shown as 1h 5m. The replay has no runtime, so its
// 1h 30m comes from its start at 9:00 and its end at 10:30.
describe('the line below a title', () => {
  it.each<[string, ResourceRecord, string | undefined]>([
    ['a film', record('movie', { releaseYear: 2026, runtime: 3900 }), '2026 • Drama • Crime • Tense • 1h 5m'],
    ['a film without anything', record('movie', { getGenres: () => [], getMoods: () => [] }), undefined],
    ['a series', record('tvseries', { runtime: 3900 }), 'Drama • Crime • Tense'],
    ['an event that is on', event(at(1, 11, 30), at(1, 13)), '11:30AM - 1:00PM'],
    ['an event later today', event(at(1, 19), at(1, 21)), 'Today • 7:00PM - 9:00PM'],
    ['an event tomorrow', event(at(2, 9), at(2, 10)), 'Tomorrow • 9:00AM - 10:00AM'],
    ['an event next week', event(at(8, 9), at(8, 10)), '8 JAN 2027 • 9:00AM - 10:00AM'],
    ['an event without a readable end', event(at(2, 9), new Date('')), undefined],
    [
      'an event that can be watched again',
      record('liveevent', { ...replay, eventStartDate: at(1, 9), eventEndDate: at(1, 10, 30) }),
      '1 JAN 2027 • 1h 30m',
    ],
    ['a clip of sport', record('sportclip', { licenseWindowStartDate: at(1, 0), runtime: 2700 }), '1 JAN 2027 • 45m'],
    [
      'a competition',
      record('competition', { sportType: 'Rugby', competitionStartDate: at(3, 0) }),
      'Rugby • 3 Jan 2027',
    ],
    ['a competition without dates', record('competition'), undefined],
    ['news', record('newsclip'), undefined],
    ['anything else', record('webepisode', { getGenres: () => ['A', 'B', 'C', 'D'] }), 'A • B • C'],
  ])('of %s', (_, resource, line) => expect(getHeroMetadata(resource, WORDS)).toBe(line));
});

// Each expected entry is the last part of the text key, a space and the target. A target left to
// the browse controller is printed as nothing, hence the trailing space in 'getYourPass '.
describe('what a wide hero offers', () => {
  const free = { isPremium: false, isEntitled: true };
  const held = { isPremium: true, isEntitled: true };
  const sold = { isPremium: true, isEntitled: false };
  it.each([
    ['a film', record('movie'), free, ['watchNow player', 'info details']],
    ['a film to come', record('movie', { licenseWindowStartDate: at(9, 0) }), free, ['info details']],
    ['a collection', record('collection'), free, ['info details']],
    ['an event to come', event(at(2, 9), at(2, 10)), free, ['info player']],
    ['an event that is on', event(at(1, 11), at(1, 13)), free, ['watchNow player']],
    ['news', record('newsclip'), free, ['watchNow player']],
    ['a film of a pass', record('movie'), held, ['watchNow player']],
    ['a film on sale', record('movie'), sold, ['getYourPass ']],
    ['a free competition', record('competition'), free, ['exploreButton ']],
  ])('for %s', (_, resource, status, buttons) => {
    const offered = getHeroButtons(resource, status);
    expect(offered.map(({ text, navigateTo = '' }) => `${text.split('.')[1]} ${navigateTo}`)).toEqual(buttons);
  });
});

// At 280, a big line holds 7 letters and a small one 14, so 28 letters still count as two lines
// and 29 as three.
it('takes smaller letters for titles of more than two lines', () => {
  expect([0, 14, 28, 29, 60].map((length) => needsSmallLetters('x'.repeat(length), 280))).toEqual([
    false,
    false,
    false,
    true,
    true,
  ]);
});
