import type { DimensionValue } from 'react-native';
import { ScreenType } from '../../../types';
import { getCardsAcross, getScreenDimensions, useDimensionsStore } from '../../../utils';

/** How many results a search asks for at a time. */
export const PAGE_SIZE = 15;

const WIDE_TABLET_MIN_WIDTH = 1024;

/** The value for this screen class as of now, where a wide tablet counts as a large screen. */
export const selectEnhancedDeviceType = <Value>(values: Partial<Record<ScreenType, Value>>, fallback: Value): Value => {
  const { screenType } = getScreenDimensions();
  const isWideTablet =
    screenType === ScreenType.Medium && useDimensionsStore.getState().dimensions.width >= WIDE_TABLET_MIN_WIDTH;
  return values[isWideTablet ? ScreenType.Large : screenType] ?? fallback;
};

/** Cards side by side in a grid and its placeholder. */
export const getGridShimmerCardsVisibleConfig = (): number =>
  getCardsAcross(
    useDimensionsStore.getState().dimensions.width,
    selectEnhancedDeviceType({ Small: 2, Medium: 3, Large: 4 }, 2),
  );

/** The same, and anew when the window changes. */
export const useGridColumns = (): number => useDimensionsStore(getGridShimmerCardsVisibleConfig);

/** The width of a placeholder's card. */
export const getCardWidthConfig = () =>
  selectEnhancedDeviceType<DimensionValue>(
    { Small: '46%', Medium: '31%', Large: `${90 / getGridShimmerCardsVisibleConfig()}%` },
    '31%',
  );
