/*
 * Checks the pure helpers for progress, event status, programme images and card styles through the
 * folder's index. The clock is frozen at NOW before each test, because the event helpers read
 * Date.now() themselves. Dates are written as minutes from that moment, so negative numbers lie in
 * the past and the expected percentages come out exact.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ScreenType } from '../../types';
import {
  getEventProgress,
  getEventStatus,
  getLiveProgress,
  getProgramImage,
  getProgress,
  resolveCardStyleMap,
  shouldShowProgressBar,
} from '.';

const NOW = new Date('2026-05-01T12:00:00Z').getTime();
/**
 * Minutes to a Date: at(-30) is 11:30 UTC on the frozen day.
 */
const at = (minutes: number) => new Date(NOW + minutes * 60_000);

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
// Real timers come back after each test so that the frozen clock doesn't outlast it.
afterEach(() => void vi.useRealTimers());

// Position is in milliseconds and runtime in seconds: 5000 / (10 * 1000) is 50 per cent. Positions
// past the end aren't clamped, hence 200, and a missing runtime gives 0 instead of a division by
// nothing.
it.each([
  [5000, 10, 50],
  [20000, 10, 200],
  [0, 10, 0],
  [5000, undefined, 0],
])('a position of %s ms in %s s is %s per cent', (position, runtime, percentage) => {
  expect(getProgress(position, runtime)).toBe(percentage);
});

// Unlike a watched position, event progress is clamped to 0 and 100. It is undefined when the end
// isn't later than the start, which also covers dates that can't be read.
it.each([
  ['halfway', at(-30), at(30), 50],
  ['before its start', at(10), at(30), 0],
  ['at its end', at(-30), at(0), 100],
  ['after its end', at(-30), at(-10), 100],
  ['of no length', at(5), at(5), undefined],
  ['with an invalid date', 'soon', at(5), undefined],
  ['without an end', at(-5), undefined, undefined],
])('event progress %s', (_, eventStartDate, eventEndDate, progress) => {
  expect(getEventProgress({ eventStartDate, eventEndDate })).toBe(progress);
});

// An event without an end stays live once started. One that ends exactly now is neither past nor
// live, so its status is undefined.
it.each([
  [at(1), at(2), 'future'],
  [at(-1), at(2), 'live'],
  [at(-1), undefined, 'live'],
  [at(-3), at(-1), 'past'],
  [at(-3), at(0), undefined],
  [undefined, at(1), undefined],
])('an event from %s to %s is %s', (eventStartDate, eventEndDate, status) => {
  expect(getEventStatus({ eventStartDate, eventEndDate })).toBe(status);
});

describe('live progress', () => {
  // The two start dates differ on purpose: 10 of 40 minutes gives 25 per cent for an event, 30 of
  // 60 gives 50 for an airing, which shows which pair was read.
  const dates = {
    eventStartDate: at(-10),
    eventEndDate: at(30),
    scheduledStartDate: at(-30),
    scheduledEndDate: at(30),
  };
  // The offset stops at the length of the event: 20 minutes after the start of a 10 minute event
  // it is 600,000 ms. Before the start there is no progress at all, not 0.
  it.each([
    ['an event', { ...dates, contentType: 'liveevent' }, { percent: 25, offset: 600_000 }],
    ['an airing by its schedule', { ...dates, contentType: 'airing' }, { percent: 50, offset: 1_800_000 }],
    [
      'an event that is over',
      { contentType: 'liveevent', eventStartDate: at(-20), eventEndDate: at(-10) },
      { percent: 100, offset: 600_000 },
    ],
    ['a film', { ...dates, contentType: 'movie' }, undefined],
    ['an event to come', { contentType: 'liveevent', eventStartDate: at(1), eventEndDate: at(9) }, undefined],
  ])('of %s', (_, record, progress) => {
    expect(getLiveProgress(record)).toEqual(progress);
  });
});

// With useDecorator the rail and the content type decide, and the card's own progress isn't looked
// at; a future event hides the bar in either case.
it.each([
  ['watched in part', { hasProgressBar: true, progress: 3 }, true],
  ['not yet watched', { hasProgressBar: true }, false],
  ['to come', { hasProgressBar: true, progress: 3, eventStatus: 'future' }, false],
  ['with its bar in the footer', { hasProgressBar: true, progress: 3, progressBarType: 'footer' }, false],
  ['live in a progress rail', { useDecorator: true, decorators: ['progress_rail'], contentType: 'airing' }, true],
  ['a film in a progress rail', { useDecorator: true, decorators: ['progress_rail'], contentType: 'movie' }, false],
] as const)('progress bar of a card %s', (_, conditions, shown) => {
  expect(shouldShowProgressBar(conditions)).toBe(shown);
});

it('finds the programme image of a ratio', () => {
  // Sizes may be numbers or numeric text; 1920 / 1080 and 16 / 9 both round to 1.78.
  const externalImageAssets = [
    { w: 400, h: 300, u: 'four-by-three' },
    { w: '1920', h: '1080', u: 'wide' },
  ];
  expect(getProgramImage({ programInfo: { externalImageAssets } }, 16 / 9)).toBe('wide');
  expect(getProgramImage({ programInfo: { externalImageAssets } }, 1)).toBeUndefined();
  expect(getProgramImage({}, 1)).toBeUndefined();
});

it('takes the card style of the screen class, else the small one', () => {
  const small = { cardTemplate: 'small' };
  const extra = { cardTemplate: 'extra' };
  expect(resolveCardStyleMap({ Small: small, 'Extra-Large': extra }, ScreenType.ExtraLarge)).toBe(extra);
  // Large has no entry in this map, so the Small one is taken.
  expect(resolveCardStyleMap({ Small: small, 'Extra-Large': extra }, ScreenType.Large)).toBe(small);
  expect(resolveCardStyleMap(small, ScreenType.Large)).toBe(small);
  expect(resolveCardStyleMap(undefined, ScreenType.Large)).toBeUndefined();
});
