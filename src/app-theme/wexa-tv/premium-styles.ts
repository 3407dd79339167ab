/*
 * Describes how premium content is marked, once for the hero and once for cards in a rail, with a
 * gold corner triangle that carries an icon.
 */
import type { PremiumStyle } from '../../components';
import type { Names } from './tokens';

/**
 * The hero adds a gradient and the rail a border. premiumGradient has goldVar1 at both stops, so
 * it matches the triangle's colour.
 */
export const premiumStyles = {
  heroPremiumStyle: {
    gradient: 'premiumGradient',
    overlay: {
      iconName: 'ic_premium_logo',
      iconSize: 20,
      triangleSize: 70,
      triangleRadius: 8,
      triangleColor: 'goldVar1',
    },
  },
  railPremiumStyle: {
    borderColor: 'goldVar1',
    borderWidth: 'sm',
    overlay: {
      iconName: 'ic_premium_logo',
      iconSize: 16,
      triangleSize: 50,
      triangleRadius: 14,
      triangleColor: 'goldVar1',
    },
  },
} as const satisfies Record<string, PremiumStyle<Names>>;
