/*
 * Derives the tablet card overlays from the handset ones and checks the combined record.
 */
import type { CardOverlayStyle } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { cardOverlay as handsetCardOverlay } from '../wexa-handset/card-overlays';
import type { Names } from './tokens';

/**
 * The tablet's heroCardTemplate refers to cardOverlayTemplate2 by name, and gradients4 is defined
 * in the tablet gradients, so rename these keys together.
 */
export const cardOverlay = withDifferences(handsetCardOverlay, {
  heroCardOverlayTemplate: undefined,
  cardOverlayTemplate2: { overlayGradient: 'gradients4' },
  numberCardOverlayTemplate: { numberIcon: { padding: undefined, margin: undefined } },
} as const satisfies Differences<Record<string, CardOverlayStyle<Names>>>) satisfies Record<
  string,
  CardOverlayStyle<Names>
>;
