/*
 * Picks the card style for the current screen class from a value that is either one style or a map
 * of styles by class.
 */
import { type CardStyle, type CardStyleMap, ScreenType } from '../../types';
import { useDimensions } from '../../utils';

export type { CardStyle, CardStyleMap };

const SCREEN_TYPES = Object.values(ScreenType);

/**
 * One screen class among the keys is enough to make the value a map.
 */
const isMap = (value: CardStyle | CardStyleMap): value is CardStyleMap =>
  SCREEN_TYPES.some((screenType) => screenType in value);

export function resolveCardStyleMap(
  value: CardStyle | CardStyleMap | null | undefined,
  screenType: ScreenType,
): CardStyle | undefined {
  if (!value) return undefined;
  // A map lacking this class falls back to its Small entry, which may be undefined too.
  return isMap(value) ? (value[screenType] ?? value[ScreenType.Small]) : value;
}

export function useResolvedCardStyleMap(value: CardStyle | CardStyleMap | null | undefined): CardStyle | undefined {
  const { screenType } = useDimensions();
  return resolveCardStyleMap(value, screenType);
}
