import { SegmentPageType } from '../../segments-analytics';

const PAGE_TYPES: Record<string, SegmentPageType | undefined> = {
  Home: SegmentPageType.HOME,
  HomeScreen: SegmentPageType.HOME,
  Search: SegmentPageType.SEARCH,
  DetailsScreen: SegmentPageType.CONTENT_DETAILS,
  Player: SegmentPageType.PLAYER,
};

/** The kind of page that a press on a card was made on. */
export const getPageType = (routeName = ''): SegmentPageType | undefined => PAGE_TYPES[routeName];
