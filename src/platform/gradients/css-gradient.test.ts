import { expect, it } from 'vitest';
import { cssGradient } from './css-gradient';
import type { Gradient } from './types';

const square = { width: 100, height: 100 };

it.each<[string, Gradient, { width: number; height: number }, string | undefined]>([
  [
    'runs from top to bottom by default',
    { colors: ['red', 'blue'] },
    square,
    'linear-gradient(180deg, red 0%, blue 100%)',
  ],
  [
    'takes its angle only when told to',
    { colors: ['red', 'blue'], angle: 90, useAngle: true, start: { x: 0, y: 0 }, end: { x: 0, y: 1 } },
    square,
    'linear-gradient(90deg, red 0%, blue 100%)',
  ],
  [
    'keeps to the part between its points',
    { colors: ['red', 'blue'], locations: [0, 0.5], start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0.7 } },
    { width: 300, height: 100 },
    'linear-gradient(0deg, red 0%, blue 15%)',
  ],
  [
    'follows the shape of the box between askew points',
    { colors: ['red', 'blue'], start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
    { width: 200, height: 100 },
    'linear-gradient(116.565deg, red 0%, blue 100%)',
  ],
  [
    'puts stops in order',
    { colors: ['red', 'blue', 'green'], locations: [0.6, 0.2, 1] },
    square,
    'linear-gradient(180deg, blue 20%, red 60%, green 100%)',
  ],
  ['fills with a single colour', { colors: ['red'] }, square, 'linear-gradient(180deg, red 0%, red 0%)'],
  ['draws nothing without colours', { colors: [] }, square, undefined],
])('%s', (_, gradient, { width, height }, css) => {
  expect(cssGradient(gradient, width, height)).toBe(css);
});
