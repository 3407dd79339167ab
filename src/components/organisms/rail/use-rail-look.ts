import { type CardStyle, useResolvedCardStyleMap } from '../../functions';
import { getPreComputedCardStyle, type PreComputedCardStyle } from '../../molecules/resource-card/card-look';
import { type CardTemplate, useTheme } from '../../theme';
import { getPaginationDotConfig, type PaginationDotConfig } from './pagination-dot-config';
import type { RailContainer } from './types';

export interface RailLook {
  /** Resolved for the current screen. */
  cardStyle: CardStyle;
  baseCardStyle: CardTemplate;
  preComputedStyle: PreComputedCardStyle;
  /** The room that each card takes beside its own width. */
  interCardSpacing?: number;
  paginationDotConfig: PaginationDotConfig;
}

const NO_CARD_STYLE: CardStyle = {};

/** How a container wants its cards, found once for all of them. */
export function useRailLook(data: RailContainer): RailLook {
  const theme = useTheme();
  const cardStyle = useResolvedCardStyleMap(data.cardStyle) ?? NO_CARD_STYLE;
  const { cardTemplate = '' } = cardStyle;
  const preComputedStyle = getPreComputedCardStyle(theme, cardTemplate);
  const { baseCardStyle } = preComputedStyle;
  return {
    cardStyle,
    baseCardStyle,
    preComputedStyle,
    interCardSpacing: baseCardStyle.interCardSpacing && theme.spacings[baseCardStyle.interCardSpacing],
    paginationDotConfig: getPaginationDotConfig(theme, cardTemplate),
  };
}
