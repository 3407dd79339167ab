import type { ScreenType } from './device';
import type { AnyNames } from './theme-names';

/** How a rail or grid draws its cards. The edition writes it; rails, cards and native catalog views read it. */
export interface CardStyle {
  /** Key of the card's style record in the theme. */
  cardTemplate?: string;
  /** Key of the rail background's record in the theme's `atoms.containerStyle`. */
  containerTemplate?: string;
  sectionHeaderTemplate?: string;
  /** The gap between cards. */
  resourceSeparatorWidth?: AnyNames['spacing'];
  /** How many cards fit across the rail; a fraction lets a part of the next one show. */
  noOfCardsVisible?: number;
  hasFocusBorder?: boolean;
  enableTouch?: boolean;
  enableCatalogPreview?: boolean;
  decorators?: readonly string[];
}

export type CardStyleMap = Partial<Record<ScreenType, CardStyle>>;
