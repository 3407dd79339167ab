export { DetailsTopBar } from './DetailsTopBar';
export { detailsShimmerStyles } from './details-shimmer';
export { FloatingTopBar, type FloatingTopBarHandle } from './FloatingTopBar';
export {
  getCardWidthConfig,
  getGridShimmerCardsVisibleConfig,
  PAGE_SIZE,
  selectEnhancedDeviceType,
  useGridColumns,
} from './grid-measures';
export { HeaderOptions, type HeaderOptionsProps } from './HeaderOptions';
export { HeroDescription, HeroFrame, useIsWide } from './HeroFrame';
export { ShimmerText } from './ShimmerText';
export { AudioDescTag, CCTag, ContentInfoTag, RatingTag } from './tags';
