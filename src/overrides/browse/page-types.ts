import { SegmentPageType } from '../../segments-analytics';

const PAGE_TYPES: Record<string, SegmentPageType | undefined> = {
  Home: SegmentPageType.HOME,
  HomeScreen: SegmentPageType.HOME,
  Search: SegmentPageType.SEARCH,
  DetailsScreen: SegmentPageType.CONTENT_DETAILS,
  Player: SegmentPageType.PLAYER,
  OnboardingContentPreferenceSelector: SegmentPageType.ONBOARDING_SHOW_SELECTION,
  Settings: SegmentPageType.SETTINGS,
};

/** The kind of page that a route shows, as reports name it. */
export const getPageType = (routeName = ''): SegmentPageType | undefined => PAGE_TYPES[routeName];
