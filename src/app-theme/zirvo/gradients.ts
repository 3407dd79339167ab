import type { Gradients } from '../theme-set';
import type { colors } from './colors';

/** Below the picture of a title it grows dark for the rails. */
const towardsRails = {
  colors: [{ c: 'background', o: 0 }, { c: 'background' }],
  locations: [0.6667, 0.9479],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
} as const;
/** The ground of the texts beside it, from the right. */
const ground = [
  { c: 'background', o: 0 },
  { c: 'background', o: 0 },
  { c: 'background', o: 0.4 },
  { c: 'background', o: 0.75 },
  { c: 'background' },
] as const;

export const gradients = {
  gradients1: [
    {
      colors: [
        { c: 'primary', o: 1 },
        { c: 'gradient6_var3', o: 1 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  gradients2: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.78 },
        { c: 'background', o: 0 },
      ],
      locations: [0.2, 0.5, 1],
      angle: 90,
    },
  ],
  gradients3: [
    towardsRails,
    {
      colors: ground,
      locations: [0, 0.4678, 0.5594, 0.6448, 0.7277],
      start: { x: 1, y: 0 },
      end: { x: 0, y: 0 },
    },
  ],
  // The texts of a title's page are longer, and stand on half of its picture. It ends where nobody sees its edge.
  gradients4: [
    towardsRails,
    {
      colors: [...ground.slice(0, -1), { c: 'background', o: 0.94 }, { c: 'background' }],
      locations: [0, 0.32, 0.42, 0.5, 0.64, 0.9],
      start: { x: 1, y: 0 },
      end: { x: 0, y: 0 },
    },
  ],
} as const satisfies Gradients<keyof typeof colors>;
