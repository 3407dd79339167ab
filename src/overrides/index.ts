export { type DeletedUser, type LinkParams, segmentAnalyticsHelper } from './analytics/application-events';
export { type ContentLinkOptions, ContentLinkType, segmentAnalyticsBrowseHelper } from './analytics/browse-events';
export { getShowId, getVideoId, getVideoStreamType } from './analytics/content';
export { segmentAnalyticsNavigationHelper } from './analytics/navigation-events';
export { type PlaybackSnapshot, segmentAnalyticsPlayerHelper } from './analytics/player-events';
export { segmentUserAnalyticsHelper } from './analytics/user-events';
export { getAppOverrideControllers } from './app-override-controllers';
export { getNavigationConfig } from './navigation-config';
