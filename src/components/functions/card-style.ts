import { ScreenType } from '../../types';
import { useDimensions } from '../../utils';
import type { SpacingToken } from '../theme';

/** How a rail or grid draws its cards. The edition writes it; rails, cards and native catalog views read it. */
export interface CardStyle {
  /** Key of the card's style record in the theme. */
  cardTemplate?: string;
  /** Key of the rail background's record in the theme's `atoms.containerStyle`. */
  containerTemplate?: string;
  sectionHeaderTemplate?: string;
  /** The gap between cards. */
  resourceSeparatorWidth?: SpacingToken;
  /** How many cards fit across the rail; a fraction lets a part of the next one show. */
  noOfCardsVisible?: number;
  hasFocusBorder?: boolean;
  enableTouch?: boolean;
  enableCatalogPreview?: boolean;
  decorators?: readonly string[];
}

export type CardStyleMap = Partial<Record<ScreenType, CardStyle>>;

const SCREEN_TYPES = Object.values(ScreenType);

const isMap = (value: CardStyle | CardStyleMap): value is CardStyleMap =>
  SCREEN_TYPES.some((screenType) => screenType in value);

export function resolveCardStyleMap(
  value: CardStyle | CardStyleMap | null | undefined,
  screenType: ScreenType,
): CardStyle | undefined {
  if (!value) return undefined;
  return isMap(value) ? (value[screenType] ?? value[ScreenType.Small]) : value;
}

export function useResolvedCardStyleMap(value: CardStyle | CardStyleMap | null | undefined): CardStyle | undefined {
  const { screenType } = useDimensions();
  return resolveCardStyleMap(value, screenType);
}
