export { KsBottomTabBar, type KsBottomTabBarProps } from './bottom-tab-bar/KsBottomTabBar';
export type { BottomTab } from './bottom-tab-bar/KsBottomTabItem';
export { KsDrawer, type KsDrawerProps } from './drawer/KsDrawer';
export {
  KsEpisodesCarousel,
  type KsEpisodesCarouselProps,
  type SeasonTab,
} from './episodes-carousel/KsEpisodesCarousel';
export { KsGrid } from './grid/KsGrid';
export { LargeGrid } from './grid/LargeGrid';
export type { KsGridProps } from './grid/types';
export * from './guide';
export { KsLoopCarousel, type KsLoopCarouselProps } from './loop-carousel/KsLoopCarousel';
export { KsList, type KsListProps } from './rail/KsList';
export type { RailContainer, RailHandle } from './rail/types';
export { KsNavigationTopTabs, type KsNavigationTopTabsProps } from './top-tabs/KsNavigationTopTabs';
export { KsTopTabs } from './top-tabs/KsTopTabs';
export { KsTopTabsWithContainer, type KsTopTabsWithContainerProps } from './top-tabs/KsTopTabsWithContainer';
export type { KsTopTabsProps, TabRoute, TopTab } from './top-tabs/types';
