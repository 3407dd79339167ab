/*
 * Renumbers four of vy's gradients without a gap: vy's gradients2 is skipped, so gradients2 here
 * is vy's gradients3.
 */
import type { Gradients } from '../theme-set';
import { gradients as vyGradients } from '../vy/gradients';
import type { colors } from './colors';

export const gradients = {
  gradients1: vyGradients.gradients1,
  gradients2: vyGradients.gradients3,
  gradients3: vyGradients.gradients4,
  gradients4: vyGradients.gradients5,
} as const satisfies Gradients<keyof typeof colors>;
