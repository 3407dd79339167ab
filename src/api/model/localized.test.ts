/*
 * Pins down how texts, lists, image keys and run times are read, above all the fallbacks and the
 * rounding.
 */
import { expect, it } from 'vitest';
import { getImageUrl, getLocalizedValue, getLocalizedValues, secondsToFormattedString } from './localized';

const titles = [
  { lang: 'ta', n: 'வீடு' },
  { lang: 'en', n: 'Home' },
];

it('reads a text in its language, else in the first one present', () => {
  // 'te' is missing and 'EN' doesn't match 'en', as case counts; both get the first entry, which
  // is the Tamil one.
  expect(['en', 'te', 'EN'].map((lang) => getLocalizedValue(titles, lang))).toEqual(['Home', 'வீடு', 'வீடு']);
  expect(getLocalizedValue([], 'en')).toBe('');
  expect(getLocalizedValue(undefined, 'en')).toBe('');
});

it('reads a list in its language only, and a single text as a list of one', () => {
  // The cast lets null and 7 into the list, to show that entries other than texts are dropped.
  const genres = [
    { lang: 'en', n: ['Drama', null, 'Crime', 7] as string[] },
    { lang: 'ta', n: 'நாடகம்' },
  ];
  expect(getLocalizedValues(genres, 'en')).toEqual(['Drama', 'Crime']);
  expect(getLocalizedValues(genres, 'ta')).toEqual(['நாடகம்']);
  expect(getLocalizedValues(genres, 'te')).toEqual([]);
});

it('finds an image key by containment, in the order of the list', () => {
  expect(getImageUrl(['12-16x9', '2-16x9'], '2-16x9')).toBe('12-16x9');
  expect(getImageUrl(['0-2x3'], '0-16x9')).toBeUndefined();
});

// Each part is rounded down: 3599 seconds are 59 full minutes, and 90.7 seconds are one. The hours
// disappear at 0, the minutes don't.
it.each([
  [5400, '1h 30m'],
  [3600, '1h 0m'],
  [3599, '59m'],
  [90.7, '1m'],
  [0, '0m'],
])('writes %s seconds as %s', (seconds, text) => expect(secondsToFormattedString(seconds)).toBe(text));

it('writes long units on request', () => expect(secondsToFormattedString(5400, true)).toBe('1hr 30min'));
