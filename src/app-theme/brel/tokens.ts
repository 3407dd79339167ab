/*
 * Lays brel's colours and gradients and vy's radius over zirvo's tokens. The spread has to come
 * first, or zirvo's values would win.
 */
import type { NamesOf, ThemeTokens } from '../../components';
import { radius } from '../vy/radius';
import { tokens as zirvoTokens } from '../zirvo/tokens';
import type { typography } from '../zirvo/typography';
import { colors } from './colors';
import { gradients } from './gradients';

export const tokens = { ...zirvoTokens, colors, radius, gradients } as const satisfies ThemeTokens;

/** What this set's style records may name. */
export type Names = NamesOf<typeof tokens, typeof typography>;
