/*
 * Defines the named gradients that the style records of this theme set refer to by key, such as
 * 'gradients3' in the browse templates and 'premiumGradient' in the premium styles. A gradient is
 * a list of layers, and a layer pairs its colours with its locations by index, so the colour and
 * the location at the same index make one stop. A stop names its colour by a key of the colour
 * tokens and carries the opacity apart, so one colour can fade without a second token. The
 * direction comes either from an angle or from start and end points. The table is plain data that
 * tokens.ts takes in.
 */
import type { Gradients } from '../theme-set';
import type { colors } from './colors';

/**
 * Between two stops the opacity runs evenly: the first layer of gradients3 goes from 1 at 0 to 0.6
 * at 0.3764, so it has 0.8 at 0.1882, and its second layer is clear up to 0.5, then reaches 0.5 at
 * 0.75. Equal stops give a flat fill, as in gradients7 and premiumGradient, whereas
 * payGoldGradient runs from goldVar1 to goldVar2. collectionBackgroundGradient repeats gradients3
 * almost number for number but is a literal of its own, so a change to one doesn't reach the
 * other. The satisfies clause checks the table against the colour keys, while as const keeps the
 * gradient keys literal.
 */
export const gradients = {
  gradients1: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'gradient2_var1', o: 1 },
        { c: 'gradient2_var2', o: 1 },
      ],
      locations: [0, 0.5, 1],
      start: { x: 0.25, y: 0.5 },
      end: { x: 1, y: 0.5 },
    },
  ],
  gradients2: [
    {
      colors: [
        { c: 'gradient1_var1', o: 0.2 },
        { c: 'gradient1_var1', o: 1 },
        { c: 'gradient1_var1', o: 1 },
      ],
      locations: [0, 0.8, 1],
      angle: 270,
    },
  ],
  gradients3: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.6 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.3764, 0.76],
      angle: 90,
    },
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 1 },
      ],
      locations: [0.5, 1],
      angle: 180,
    },
  ],
  gradients4: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.7 },
        { c: 'background', o: 0.9 },
      ],
      locations: [0.2, 0.5, 1],
      angle: 270,
    },
  ],
  // Some stops of these layers are out of order, and one has no place: the gradient view sorts them.
  gradients5: [
    {
      colors: [
        { c: 'black', o: 0.5 },
        { c: 'black', o: 0.5 },
      ],
      locations: [0, 1],
      angle: 0,
    },
    {
      colors: [
        { c: 'gradient_5_var1', o: 1 },
        { c: 'gradient_5_var2', o: 0 },
      ],
      locations: [0, 0.9998],
      angle: 62,
    },
    {
      colors: [
        { c: 'gradient_5_var3', o: 0.9 },
        { c: 'gradient_5_var3', o: 0.25 },
        { c: 'gradient_5_var3', o: 0 },
      ],
      locations: [0.453, 0.3514, 0.5118],
      angle: 339,
    },
    {
      colors: [
        { c: 'gradient_5_var3', o: 0.9 },
        { c: 'gradient_5_var3', o: 0.25 },
        { c: 'gradient_5_var3', o: 0 },
      ],
      locations: [0.453, 0.3514, 0.5118],
      angle: 339,
    },
    {
      colors: [
        { c: 'gradient4_var2', o: 1 },
        { c: 'gradient_5_var2', o: 0.25 },
        { c: 'gradient_5_var3', o: 0 },
      ],
      locations: [-0.812, 0.7537],
      angle: 217,
    },
  ],
  gradients6: [
    {
      colors: [
        { c: 'gradient_6_var1', o: 0 },
        { c: 'gradient_6_var1', o: 0.5 },
        { c: 'gradient_6_var1', o: 0.9 },
      ],
      locations: [0, 0.45, 1],
      angle: 270,
    },
  ],
  gradients7: [
    {
      colors: [
        { c: 'onPrimary', o: 1 },
        { c: 'onPrimary', o: 1 },
        { c: 'onPrimary', o: 1 },
      ],
      locations: [0, 0.5, 1],
      start: { x: 0, y: 0 },
      end: { x: 1, y: 0 },
    },
  ],
  gradients8: [
    {
      colors: [
        { c: 'gradient8_var3', o: 0 },
        { c: 'gradient8_var3', o: 0.66 },
        { c: 'gradient8_var3', o: 1 },
        { c: 'gradient8_var3', o: 0.66 },
        { c: 'gradient8_var3', o: 0 },
      ],
      locations: [0, 0.19, 0.51, 0.81, 1],
      start: { x: 0, y: 0 },
      end: { x: 0, y: 1 },
    },
  ],
  gradients9: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.45],
      angle: 360,
    },
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.6 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.15, 1],
      angle: 90,
    },
  ],
  gradients10: [
    {
      colors: [
        { c: 'transparent', o: 0 },
        { c: 'transparent', o: 0 },
        { c: 'transparent', o: 0 },
      ],
      locations: [0, 0.5, 1],
      start: { x: 0, y: 0 },
      end: { x: 1, y: 0 },
    },
  ],
  gradients11: [
    {
      colors: [
        { c: 'gradient4_var2', o: 1 },
        { c: 'gradient_5_var2', o: 1 },
      ],
      locations: [0, 0.7537],
      angle: 217,
    },
    {
      colors: [
        { c: 'gradient_5_var3', o: 0.9 },
        { c: 'gradient_5_var3', o: 0.25 },
        { c: 'gradient_5_var3', o: 0 },
      ],
      locations: [0.0453, 0.3514, 0.5118],
      angle: 333,
    },
    {
      colors: [
        { c: 'gradient_5_var1', o: 1 },
        { c: 'gradient_5_var2', o: 0 },
      ],
      locations: [0, 0.9998],
      angle: 62,
    },
  ],
  gradients12: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 1 },
      ],
      locations: [0.7, 1],
      angle: 180,
    },
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.5 },
        { c: 'background', o: 0.9 },
      ],
      locations: [0, 0.45, 1],
      angle: 270,
    },
  ],
  gradients13: [
    {
      colors: [
        { c: 'black', o: 0 },
        { c: 'black', o: 0.6 },
      ],
      locations: [0.5, 1],
      angle: 180,
    },
  ],
  gradients14: [
    {
      colors: [
        { c: 'black', o: 0.6 },
        { c: 'black', o: 0 },
      ],
      locations: [0, 1],
      angle: 0,
    },
  ],
  gradients15: [
    {
      colors: [
        { c: 'black', o: 0.6 },
        { c: 'black', o: 0 },
      ],
      locations: [0, 1],
      angle: 0,
    },
    {
      colors: [
        { c: 'blackVariant3', o: 0 },
        { c: 'blackVariant3', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  premiumGradient: [
    {
      colors: [
        { c: 'goldVar1', o: 1 },
        { c: 'goldVar1', o: 1 },
      ],
      locations: [0, 1],
      angle: 90,
    },
  ],
  payGoldGradient: [
    {
      colors: [
        { c: 'goldVar1', o: 1 },
        { c: 'goldVar2', o: 1 },
      ],
      locations: [0, 1],
      angle: 90,
    },
  ],
  gradients16: [
    {
      colors: [
        { c: 'gradient1_var1', o: 0.8 },
        { c: 'gradient1_var1', o: 0.52 },
        { c: 'gradient1_var1', o: 0 },
      ],
      locations: [0, 0.2478, 0.5001],
      angle: 90,
    },
    {
      colors: [
        { c: 'gradient1_var1', o: 0 },
        { c: 'gradient1_var1', o: 0.72 },
        { c: 'gradient1_var1', o: 0.9 },
      ],
      locations: [0.5, 0.7548, 1],
      angle: 180,
    },
  ],
  gradients17: [
    {
      colors: [
        { c: 'blackVar1', o: 1 },
        { c: 'blackVar1', o: 0.5 },
        { c: 'blackVar1', o: 0.5 },
      ],
      locations: [0, 0.5, 1],
      angle: 90,
    },
  ],
  gradients18: [
    {
      colors: [
        { c: 'blackVar1', o: 0 },
        { c: 'blackVar1', o: 0.56 },
        { c: 'blackVar1', o: 1 },
      ],
      locations: [0, 0.4957, 1],
      angle: 270,
    },
  ],
  gradients19: [
    {
      colors: [
        { c: 'blackVar1', o: 0.75 },
        { c: 'blackVar1', o: 0.85 },
        { c: 'blackVar1', o: 1 },
      ],
      locations: [0, 0.4957, 1],
      angle: 270,
    },
  ],
  liveCardOverlayGradient: [
    {
      colors: [
        { c: 'black', o: 0 },
        { c: 'black', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  collectionBackgroundGradient: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.6 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.3764, 0.7597],
      angle: 90,
    },
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 1 },
      ],
      locations: [0.5, 1],
      angle: 180,
    },
  ],
} as const satisfies Gradients<keyof typeof colors>;
