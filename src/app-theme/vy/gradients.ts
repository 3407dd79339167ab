/*
 * Keeps zirvo's first gradient and defines two of its own. Zirvo's third and fourth move up to
 * `gradients4` and `gradients5`, so a record taken over from zirvo must use the new number to show
 * the same gradient.
 */
import type { Gradients } from '../theme-set';
import { gradients as zirvoGradients } from '../zirvo/gradients';
import type { colors } from './colors';

export const gradients = {
  gradients1: zirvoGradients.gradients1,
  gradients2: [
    {
      colors: [
        { c: 'primary', o: 1 },
        { c: 'secondary', o: 1 },
      ],
      angle: 90,
    },
  ],
  // Opaque throughout: a stop takes no alpha from its colour.
  gradients3: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'gradient1_var1', o: 1 },
        { c: 'gradient1_var2', o: 1 },
      ],
      locations: [0, 0.5, 1],
      start: { x: 0.25, y: 0.5 },
      end: { x: 1, y: 0.5 },
    },
  ],
  gradients4: zirvoGradients.gradients3,
  gradients5: zirvoGradients.gradients4,
} as const satisfies Gradients<keyof typeof colors>;
