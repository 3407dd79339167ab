/*
 * Checks the arithmetic of a rail's room at a fixed width of 400 and a gap of 8. Each case runs
 * the steps in the order a rail needs them: usable width, then card width, then the padding that
 * depends on it. A second test takes the division among cards alone.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { device } from '../../../platform/device';
import { calculateResourceWidth, getContentPadding, getUsableWidth } from './rail-measures';

afterEach(() => vi.restoreAllMocks());

interface Case {
  name: string;
  insets?: number[];
  containerLayout?: string;
  cardsVisible?: number;
  snaps?: boolean;
  isTV?: boolean;
  addsSeparator?: boolean;
  usable: number;
  /**
   * Undefined where the rail has no insets at all, as opposed to an inset of 0.
   */
  left: number | undefined;
  right: number;
}

it.each<Case>([
  { name: 'two insets', insets: [16, 16], cardsVisible: 3, usable: 368, left: 16, right: 16 },
  { name: 'no insets', usable: 392, left: undefined, right: 8 },
  { name: 'one inset', insets: [16], cardsVisible: 3, usable: 376, left: 16, right: 8 },
  { name: 'centred banner', insets: [24], containerLayout: 'banner', usable: 352, left: 24, right: 24 },
  {
    name: 'centred banner with fading neighbours',
    insets: [24],
    containerLayout: 'banner',
    addsSeparator: true,
    usable: 360,
    left: 24,
    right: 24,
  },
  {
    name: 'banner with a part of the next one',
    insets: [24],
    containerLayout: 'banner',
    cardsVisible: 1.03,
    usable: 352,
    left: 24,
    right: 0,
  },
  { name: 'television', insets: [24], containerLayout: 'banner', isTV: true, usable: 368, left: 28, right: 8 },
  { name: 'snapping', insets: [16, 16], snaps: true, usable: 368, left: 16, right: 368 },
])('leaves the cards their room: $name', ({ cardsVisible = 1, isTV = false, usable, left, right, ...layout }) => {
  // The measures read `isTV` at each call, so replacing the getter is enough; it's restored after
  // every test.
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(isTV);
  const width = getUsableWidth({ width: 400, separator: 8, ...layout });
  expect(width).toBe(usable);
  const resourceWidth = calculateResourceWidth(width, cardsVisible, 8);
  // On television the banner has 400 - 24 - 8 = 368, and half a gap makes its left padding 24 + 4
  // = 28.
  const padding = getContentPadding({ separator: 8, cardsVisible, resourceWidth, ...layout });
  expect(padding).toEqual({ paddingLeft: left, paddingRight: right });
});

it('shares the width among the cards, a part of one included', () => {
  // Three cards have two gaps: (368 - 16) / 3. With 2.5 cards it's one and a half: (368 - 12) /
  // 2.5.
  expect(calculateResourceWidth(368, 3, 8)).toBeCloseTo(117.33, 2);
  expect(calculateResourceWidth(368, 2.5, 8)).toBeCloseTo(142.4, 2);
  expect(calculateResourceWidth(368, 0.5, 8)).toBe(368);
});
