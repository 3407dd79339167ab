export { KsGrid } from './grid/KsGrid';
export type { KsGridProps } from './grid/types';
export { KsLoopCarousel, type KsLoopCarouselProps } from './loop-carousel/KsLoopCarousel';
export { KsList, type KsListProps } from './rail/KsList';
export type { RailContainer, RailHandle } from './rail/types';
