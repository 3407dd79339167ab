import { expect, it, vi } from 'vitest';
import { openWindow } from '../../test/themed';
import { getCardsAcross, getColumnWidth, getScreenDimensions } from '.';

it.each([
  ['a phone', 'fingers', 412, 917, undefined],
  ['a small upright tablet', 'fingers', 744, 1133, 744],
  ['an upright tablet', 'fingers', 834, 1194, 834],
  ['the same on its side', 'fingers', 1194, 834, 834],
  ['a computer', 'a mouse', 1920, 1080, 834],
  ['its page, enlarged', 'a mouse', 720, 450, 720],
  ['its window, made narrow', 'a mouse', 500, 900, undefined],
])('forms take as much of the width of %s as on an upright tablet', (_, pointer, width, height, expected) => {
  vi.stubGlobal('matchMedia', () => ({ matches: pointer === 'fingers' }));
  openWindow(width, height);
  expect(getColumnWidth(getScreenDimensions().scale)).toBe(expected);
});

it.each([
  ['an upright tablet', 'fingers', 834, 1194, 3.16, 4.17],
  ['the same on its side', 'fingers', 1194, 834, 3.16, 4.17],
  ['a notebook', 'a mouse', 1366, 650, 4.16, 5.17],
  ['a large screen', 'a mouse', 1920, 1080, 5.16, 6.17],
  ['a larger one', 'a mouse', 3840, 2160, 5.16, 6.17],
  ['a computer with a narrow window', 'a mouse', 500, 900, 3.16, 4.17],
])('cards of %s stay as large as on a tablet', (_, pointer, width, height, landscape, upright) => {
  vi.stubGlobal('matchMedia', () => ({ matches: pointer === 'fingers' }));
  openWindow(width, height);
  expect([3.16, 4.17].map((designed) => getCardsAcross(width, designed))).toEqual([landscape, upright]);
  expect(getCardsAcross(width, 1.028)).toBe(1.028); // a banner
});
