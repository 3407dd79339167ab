/*
 * Defines the handset's gradients as plain data: each name holds a list of one to three layers. A
 * layer has its colour stops, one location for each stop in rising order, and a direction, given
 * as start and end points in `gradients1` and `gradients2` and as an angle elsewhere. The colours
 * are imported as a type alone, so a stop that names a colour outside this set's palette doesn't
 * compile, yet nothing of the palette is loaded from here.
 */
import type { Gradients } from '../theme-set';
import type { colors } from './colors';

/**
 * Locations count along the gradient's own line, not the whole area: in `gradients2` the line runs
 * from y 1 to y 0.7, so the stop at 0.55 lies at 1 - 0.55 × 0.3 = 0.835. When a stop is added or
 * removed, `locations` has to change with it. The last two layers of `playerBackgroundGradient`
 * repeat `playerTopControlGradient` and `playerBottomControlGradient` as copies, so a change to
 * one doesn't reach the other. Locations needn't span 0 to 1: `playerLockGradient` starts at 0.5,
 * which puts its whole change into the second half.
 */
export const gradients = {
  gradients1: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.7 },
        { c: 'background', o: 0.3 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.3, 0.65, 1],
      start: { x: 0.5, y: 0 },
      end: { x: 0.5, y: 1 },
    },
  ],
  gradients2: [
    {
      colors: [
        { c: 'background', o: 1 },
        { c: 'background', o: 0.4 },
        { c: 'background', o: 0 },
      ],
      locations: [0, 0.55, 1],
      start: { x: 0.5, y: 1 },
      end: { x: 0.5, y: 0.7 },
    },
  ],
  heroCardBorderGradient: [
    {
      colors: [
        { c: 'heroCardBorderGradient1', o: 1 },
        { c: 'heroCardBorderGradient2', o: 1 },
        { c: 'heroCardBorderGradient3', o: 1 },
      ],
      locations: [0, 0.5, 1],
      angle: 90,
    },
  ],
  heroCardOverlayGradient: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.44 },
        { c: 'background', o: 1 },
      ],
      locations: [0, 0.2814, 1],
      angle: 0,
    },
  ],
  playerTopControlGradient: [
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 360,
    },
  ],
  playerBottomControlGradient: [
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  playerBackgroundGradient: [
    {
      colors: [
        { c: 'background7', o: 0 },
        { c: 'background7', o: 0.6 },
      ],
      locations: [0.5, 1],
      angle: 0,
    },
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 360,
    },
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.6 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  detailsImageOverlayGradient: [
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
        { c: 'background11', o: 0.35 },
        { c: 'background11', o: 1 },
      ],
      locations: [0.436, 0.7462, 1],
      angle: 180,
    },
  ],
  detailsEventCardImageGradient: [
    {
      colors: [
        { c: 'background11', o: 0 },
        { c: 'background11', o: 0.06 },
        { c: 'background11', o: 0.45 },
        { c: 'background11', o: 0.6 },
      ],
      locations: [0, 0.6767, 0.8858, 1],
      angle: 0,
    },
    {
      colors: [
        { c: 'background11', o: 0 },
        { c: 'background11', o: 0.35 },
        { c: 'background11', o: 1 },
      ],
      locations: [0, 0.7462, 1],
      angle: 180,
    },
  ],
  collectionHeaderGradient: [
    {
      colors: [
        { c: 'storefrontHeaderBackground', o: 0 },
        { c: 'storefrontHeaderBackground', o: 1 },
      ],
      locations: [0, 1],
      angle: 180,
    },
    {
      colors: [
        { c: 'background3', o: 0 },
        { c: 'background3', o: 1 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  collectionDescriptionGradient: [
    {
      colors: [
        { c: 'background11', o: 1 },
        { c: 'background11', o: 0 },
      ],
      locations: [0, 1],
      angle: 180,
    },
  ],
  seeAllCardGradient: [
    {
      colors: [
        { c: 'see_all_gradient_var1', o: 1 },
        { c: 'see_all_gradient_var3', o: 1 },
      ],
      locations: [0, 0.7537],
      angle: 217,
    },
    {
      colors: [
        { c: 'see_all_gradient_var4', o: 0.9 },
        { c: 'see_all_gradient_var4', o: 0.25 },
        { c: 'see_all_gradient_var4', o: 0 },
      ],
      locations: [0.0453, 0.3514, 0.5118],
      angle: 333,
    },
    {
      colors: [
        { c: 'see_all_gradient_var2', o: 1 },
        { c: 'see_all_gradient_var3', o: 0 },
      ],
      locations: [0, 0.9998],
      angle: 62,
    },
  ],
  playerLockGradient: [
    {
      colors: [
        { c: 'background7', o: 0 },
        { c: 'background7', o: 0.8 },
      ],
      locations: [0.5, 1],
      angle: 360,
    },
  ],
  livePortraitBackgroundGradient: [
    {
      colors: [
        { c: 'background7', o: 0.8 },
        { c: 'background7', o: 0 },
      ],
      locations: [0, 0.5],
      angle: 360,
    },
  ],
  profileBottomButtonsBackgroundGradient: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.85 },
        { c: 'background', o: 1 },
      ],
      locations: [0, 0.2536, 1],
      angle: 180,
    },
  ],
  onboardingBottomBackgroundGradient: [
    {
      colors: [
        { c: 'background', o: 0 },
        { c: 'background', o: 0.75 },
        { c: 'background', o: 0.85 },
      ],
      locations: [0, 0.4508, 1],
      angle: 180,
    },
  ],
  episodePostPlayGradient: [
    {
      colors: [
        { c: 'background5', o: 0 },
        { c: 'background5', o: 0.8 },
      ],
      locations: [0.5, 1],
      angle: 180,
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
} as const satisfies Gradients<keyof typeof colors>;
