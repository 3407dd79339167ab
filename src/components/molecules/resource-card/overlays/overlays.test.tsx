/*
 * Checks the card overlay by rendering it with a one-off theme whose single overlay template,
 * "own", holds just the style under test. The clock is faked for each test, so progress and
 * remaining time come out as exact values. Helpers build the element, draw it, and read back its
 * text and the filled share of the bar; a rerender goes through the same element builder, so the
 * component stays mounted and only its props change.
 */
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { cardRecord } from '../../../../../test/card-records';
import { renderThemed, themeOf } from '../../../../../test/themed';
import { localizationSlice } from '../../../../localization';
import { LocalizedTextsProvider } from '../../../shared/localized-texts';
import type { CardOverlayStyle } from '../../../theme';
import { KsCardOverlay } from './KsCardOverlay';
import { getRemainingTimeText } from './remaining-time';
import type { CardOverlayProps } from './types';

/**
 * Event times are given as minutes from this instant, so -15 means a start a quarter of an hour
 * ago.
 */
const NOW = Date.parse('2026-05-01T12:00:00Z');
const at = (minutes: number) => new Date(NOW + minutes * 60_000).toISOString();
const english = localizationSlice.getInitialState().strings;
const base = await themeOf('wexa');

// Must run before a test builds its records and draws, since both the elapsed share and the time
// left are measured against the faked clock.
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

const overlay = (props: Partial<CardOverlayProps> = {}) => (
  <LocalizedTextsProvider localizedTexts={english}>
    <div data-testid="overlay">
      <KsCardOverlay resource={cardRecord()} cardOverlayTemplate="own" {...props} />
    </div>
  </LocalizedTextsProvider>
);
/**
 * Replaces the theme's overlays but keeps its atoms, so style keys such as 'runtimeTag' still
 * resolve against the base theme.
 */
const draw = (style: CardOverlayStyle, props?: Partial<CardOverlayProps>) =>
  renderThemed(overlay(props), {
    theme: { ...base, molecules: { ...base.molecules, cardOverlay: { own: style } } },
  });
const text = () => screen.getByTestId('overlay').textContent;
/** The share of the bar that is filled. */
const progress = () =>
  [...screen.getByTestId('overlay').querySelectorAll<HTMLElement>('[style*="%"]')]
    .map(({ style }) => style.width)
    .find((width) => width !== '100%');

it('shows the progress of a live event, and at once that of the next record in a used card', () => {
  const style = { progressBarStyleKey: 'vodProgressBarStyle' };
  const live = (id: string, start: number, end: number) =>
    cardRecord({ id, cty: 'liveevent', ev_st_dt: at(start), ev_ed_dt: at(end) });
  // 15 of 60 minutes have passed, hence 25%; another 15 make it 50%. The second record starts at
  // the original instant and is therefore also 15 minutes in. Its 25% has to appear on the
  // rerender itself, as the clock isn't moved again.
  const { rerender } = draw(style, { resource: live('first', -15, 45), progressOffset: 1 });
  expect(progress()).toBe('25%');
  act(() => void vi.advanceTimersByTime(15 * 60_000));
  expect(progress()).toBe('50%');
  rerender(overlay({ resource: live('second', 0, 60) }));
  expect(progress()).toBe('25%');
});

// 754 seconds are 12 minutes and 34 seconds. Having finished outranks playing when both are set,
// and a style with useDecorator shows no running time for a rail whose only decorator is
// 'rank_rail'.
it.each([
  ['a running time', { runtimeTagStyleKey: 'runtimeTag' }, { resource: cardRecord({ rt: 754 }) }, '12:34'],
  ['no running time of nothing', { runtimeTagStyleKey: 'runtimeTag' }, { resource: cardRecord({ rt: 0 }) }, ''],
  [
    'the first tag as badge',
    { tagStyleKey: 'defaultBottomTag' },
    { resource: cardRecord({}, { tags: ['Premium', 'New'], displayTags: ['Live'] }) },
    'Premium',
  ],
  ['what plays', { playStateTagStyleKey: 'runtimeTag' }, { isNowPlaying: true }, 'PLAYING'],
  [
    'what has played',
    { playStateTagStyleKey: 'runtimeTag' },
    { isNowPlaying: true, didFinishPlayback: true },
    'WATCHED',
  ],
  [
    'a running time that the rail has to ask for',
    { runtimeTagStyleKey: 'runtimeTag', useDecorator: true },
    { resource: cardRecord({ rt: 754 }), decorators: ['rank_rail'] },
    '',
  ],
])('shows %s', (_, style, props, expected) => {
  draw(style, props);
  expect(text()).toBe(expected);
});

// Indexes count from 0 and ranks from 1, so index 9 is the last with an icon. Where none is drawn
// the query gives undefined, which matches the expected value.
it.each([
  [0, 'ic_number_1'],
  [9, 'ic_number_10'],
  [10, undefined],
  [undefined, undefined],
])('gives the card at %s its rank', (cardIndex, icon) => {
  draw({ overlayStyle: 'cardOverlayStyle2', numberIcon: { iconWidth: 'md' } }, { cardIndex });
  expect(document.querySelector('[data-testid^="icon:"]')?.getAttribute('data-testid')).toBe(icon && `icon:${icon}`);
});

// The programme began 15 minutes ago and ends in 45, so a quarter of its hour is over. The second
// one starts and ends at the same moment; it has no length to take a share of, and the overlay
// must draw nothing.
it('shows how far a programme has come, and on a focused card what is left of it', () => {
  const style = { overlayStyle: 'cardOverlayStyle4', customTagStyleKey: 'runtimeTag' } as const;
  const airing = cardRecord({ cty: 'airing', sc_st_dt: at(-15), sc_ed_dt: at(45) });
  const { rerender } = draw(style, { resource: airing, isFocused: true });
  expect([text(), progress()]).toEqual(['45 mins remaining', '25%']);
  rerender(overlay({ resource: cardRecord({ cty: 'airing', sc_st_dt: at(5), sc_ed_dt: at(5) }), isFocused: true }));
  expect(screen.getByTestId('overlay').childElementCount).toBe(0);
});

// Minutes are rounded down: 90.99 becomes 90, which is 1 hour and 30 minutes. A part that is zero
// is left out of the text, as with 120, and less than a whole minute gives no text.
it.each([
  [61, '1 hr 1 min remaining'],
  [120, '2 hrs remaining'],
  [90.99, '1 hr 30 mins remaining'],
  [0.9, ''],
  [-5, ''],
])('%s minutes are "%s"', (minutes, expected) => {
  expect(getRemainingTimeText(new Date(NOW + minutes * 60_000), english.uiLibrary.programRemainingTime)).toBe(expected);
});
