/*
 * Collects the token tables of this set and derives from them the names its style records may use.
 * Borders and shadows come from the handset set, so an edit there changes this set too.
 */
import type { NamesOf, ThemeTokens } from '../../components';
import { borders } from '../wexa-handset/borders';
import { shadows } from '../wexa-handset/shadows';
import { colors } from './colors';
import { gradients } from './gradients';
import { iconSizes } from './icon-sizes';
import { radius } from './radius';
import { sizes } from './sizes';
import { spacings } from './spacings';
import { textSizes } from './text-sizes';
import type { typography } from './typography';

/**
 * The literal keys come from the as const in the single tables; without it, a table's values would
 * widen to plain strings and numbers.
 */
export const tokens = {
  colors,
  textSizes,
  borders,
  spacings,
  sizes,
  iconSizes,
  radius,
  shadows,
  gradients,
} as const satisfies ThemeTokens;

/** What this set's style records may name. */
export type Names = NamesOf<typeof tokens, typeof typography>;
