/*
 * Checks the conversions between a value and its share of the track, including values outside it
 * and empty ranges.
 */
import { expect, it } from 'vitest';
import { shareOfValue, valueAtShare } from './slider-values';

// From 5 to 11, half is 3, or 1.5 steps of 2, rounded to 2 steps: 5 + 4 = 9.
it.each([
  ['in whole steps', 0.254, 0, 10, 1, 3],
  ['continuously', 0.254, 0, 10, 0, 2.54],
  ['in steps from the minimum', 0.5, 5, 11, 2, 9],
  ['never beyond the maximum', 1, 0, 10, 4, 10],
  ['within the track', -3, 20, 30, 1, 20],
  ['on an empty track', 0.5, 7, 7, 1, 7],
])('slides %s', (_, share, minimum, maximum, step, value) => {
  expect(valueAtShare(share, minimum, maximum, step)).toBeCloseTo(value);
});

it.each([
  [15, 10, 20, 0.5],
  [99, 0, 10, 1],
  [5, 0, 0, 0],
])('puts %s of %s to %s at %s', (value, minimum, maximum, share) => {
  expect(shareOfValue(value, minimum, maximum)).toBe(share);
});
