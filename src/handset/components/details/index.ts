export { DetailsTopBar } from './DetailsTopBar';
export { detailsShimmerStyles } from './details-shimmer';
export {
  getCardWidthConfig,
  getGridShimmerCardsVisibleConfig,
  PAGE_SIZE,
  selectEnhancedDeviceType,
} from './grid-measures';
export { HeaderOptions, type HeaderOptionsProps } from './HeaderOptions';
export { ShimmerText } from './ShimmerText';
export { AudioDescTag, CCTag, ContentInfoTag, RatingTag } from './tags';
