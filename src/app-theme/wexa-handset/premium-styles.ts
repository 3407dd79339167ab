/*
 * Defines two premium looks, one led by a gradient and one by a border, with the same corner icon
 * and triangle sizes.
 */
import type { PremiumStyle } from '../../components';
import type { Names } from './tokens';

/**
 * The overlays differ in triangleRadius alone, 8 against 0. The tablet's premium styles are
 * derived from these entries.
 */
export const premiumStyles = {
  heroPremiumStyle: {
    gradient: 'premiumGradient',
    overlay: {
      iconName: 'ic_premium_logo',
      iconSize: 12,
      triangleSize: 37,
      triangleRadius: 8,
      triangleColor: 'goldVar1',
    },
  },
  railPremiumStyle: {
    borderColor: 'goldVar1',
    borderWidth: 'xxs',
    overlay: {
      iconName: 'ic_premium_logo',
      iconSize: 12,
      triangleSize: 37,
      triangleRadius: 0,
      triangleColor: 'goldVar1',
    },
  },
} as const satisfies Record<string, PremiumStyle<Names>>;
