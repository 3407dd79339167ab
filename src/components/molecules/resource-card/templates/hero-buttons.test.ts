/*
 * Checks which buttons getHeroButtons offers for free, paid and upcoming records, using a real
 * theme's hero template. The clock is frozen so that the dates in the table keep their meaning,
 * and each row is compared with a short written form of the buttons, order included.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { themeOf } from '../../../../../test/themed';
import { getHeroButtons } from './hero-buttons';

const heroCard = (await themeOf('wexa')).molecules.cards?.heroCardTemplate ?? {};
const NOW = Date.parse('2026-05-01T12:00:00Z');
/**
 * One day of 86,400,000 milliseconds after the frozen time, so it lies in the future for every
 * row.
 */
const tomorrow = new Date(NOW + 86_400_000);
const paid = { isPremium: true, isEntitled: true };
const unpaid = { isPremium: true, isEntitled: false };

// The void keeps the hook from returning a value, which the test runner could take for a clean-up.
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

// The row for the competition also rests on the theme: a free one loses its watch and info buttons
// through the template's hide lists alone.
it.each([
  ['a free film', { contentType: 'movie' }, ['watchNow → player', 'info → details']],
  ['a film still to come', { contentType: 'movie', licenseWindowStartDate: tomorrow }, ['info → details']],
  ['a film to be bought', { contentType: 'movie', ...unpaid }, ['getYourPass (primaryGradient)']],
  ['a film paid for', { contentType: 'movie', ...paid }, ['watchNow (primaryGradient)']],
  ['a free event tomorrow', { contentType: 'liveevent', eventStartDate: tomorrow }, ['info → player']],
  ['an event tomorrow, paid for', { contentType: 'liveevent', eventStartDate: tomorrow, ...paid }, ['info → player']],
  [
    'an event tomorrow, to be bought',
    { contentType: 'liveevent', eventStartDate: tomorrow, ...unpaid },
    ['getYourPass (primaryGradient)'],
  ],
  ['a competition', { contentType: 'competition' }, ['explore (freeGradient)']],
] as const)('the hero card offers for %s', (_, record, offers) => {
  const buttons = getHeroButtons(record, heroCard);
  // Buttons with a target are written with it, the others with their style key, so the styles of
  // the former are not compared here.
  expect(
    buttons.map(({ textKey, target, styleKey }) => (target ? `${textKey} → ${target}` : `${textKey} (${styleKey})`)),
  ).toEqual(offers);
});
