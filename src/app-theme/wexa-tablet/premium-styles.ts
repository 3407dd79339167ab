/*
 * Derives the tablet premium styles from the handset ones.
 */
import type { PremiumStyle } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { premiumStyles as handsetPremiumStyles } from '../wexa-handset/premium-styles';
import type { Names } from './tokens';

/**
 * Just the hero entry differs: it takes a gradient border and a triangleRadius of 0 in place of 8,
 * while the triangle size of 37 comes from the handset.
 */
export const premiumStyles = withDifferences(handsetPremiumStyles, {
  heroPremiumStyle: {
    borderGradient: 'premiumGradient',
    borderWidth: 'herocardBorder',
    overlay: { triangleRadius: 0 },
    gradient: undefined,
  },
} as const satisfies Differences<Record<string, PremiumStyle<Names>>>) satisfies Record<string, PremiumStyle<Names>>;
