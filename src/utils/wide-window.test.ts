import { expect, it, vi } from 'vitest';
import { openWindow } from '../../test/themed';
import { getColumnWidth, getScreenDimensions } from '.';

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
