import type { NamesOf, ThemeTokens } from '../../components';
import { shadows } from '../wexa-handset/shadows';
import { iconSizes } from '../zirvo/icon-sizes';
import { sizes } from '../zirvo/sizes';
import { spacings } from '../zirvo/spacings';
import { textSizes } from '../zirvo/text-sizes';
import type { typography } from '../zirvo/typography';
import { colors } from './colors';
import { gradients } from './gradients';
import { radius } from './radius';

/** Without `borders`: a width that a component takes from a border token is no width here. */
export const tokens = {
  colors,
  textSizes,
  spacings,
  sizes,
  iconSizes,
  radius,
  shadows,
  gradients,
} as const satisfies ThemeTokens;

/** What this set's style records may name. */
export type Names = NamesOf<typeof tokens, typeof typography>;
