/*
 * Derives the tablet gradients from the handset set, replacing some and marking six as undefined.
 * Each gradient is a list of layers, and a layer pairs colour stops with locations and an angle.
 * Stops refer to colours by key, and the closing satisfies accepts only keys of the tablet
 * palette, so removing a colour there can fail the build here.
 */
import { withDifferences } from '../differences';
import type { Gradients } from '../theme-set';
import { gradients as handsetGradients } from '../wexa-handset/gradients';
import type { colors } from './colors';

/**
 * In each layer, colors and locations have equal length and match by index, with locations rising
 * within 0 to 1; add or remove a stop in both lists. For example, the first
 * playerBackgroundGradient layer goes from opacity 0 at 0.5 to 0.4 at 1, which is 0.2 at 0.75 when
 * interpolated linearly. Angles 0 and 360 name the same direction, so the first two player layers
 * run the same way over different spans.
 */
export const gradients = withDifferences(handsetGradients, {
  playerTopControlGradient: undefined,
  playerBottomControlGradient: undefined,
  collectionHeaderGradient: undefined,
  collectionDescriptionGradient: undefined,
  livePortraitBackgroundGradient: undefined,
  onboardingBottomBackgroundGradient: undefined,
  playerBackgroundGradient: [
    {
      colors: [
        { c: 'background7', o: 0 },
        { c: 'background7', o: 0.4 },
      ],
      locations: [0.5, 1],
      angle: 0,
    },
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.4 },
      ],
      locations: [0, 1],
      angle: 360,
    },
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.4 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  detailsImageOverlayGradient: [
    {
      colors: [
        { c: 'background11', o: 0 },
        { c: 'background11', o: 0.35 },
        { c: 'background11', o: 1 },
      ],
      locations: [0.4128, 0.6362, 1],
      angle: 180,
    },
    {
      colors: [
        { c: 'background11', o: 0.7 },
        { c: 'background11', o: 0 },
      ],
      locations: [0, 0.3],
      angle: 0,
    },
    {
      colors: [
        { c: 'background11', o: 0 },
        { c: 'background11', o: 0.03 },
        { c: 'background11', o: 0.25 },
        { c: 'background11', o: 0.35 },
      ],
      locations: [0.5078, 0.6055, 0.7105, 1],
      angle: 270,
    },
  ],
  profileBottomButtonsBackgroundGradient: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.8 },
        { c: 'background', o: 0.95 },
      ],
      locations: [0, 0.3574, 1],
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
}) satisfies Gradients<keyof typeof colors>;
