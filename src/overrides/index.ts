export { type DeletedUser, type LinkParams, segmentAnalyticsHelper } from './analytics/application-events';
export { type ContentLinkOptions, ContentLinkType, segmentAnalyticsBrowseHelper } from './analytics/browse-events';
export { getShowId, getVideoId, getVideoStreamType } from './analytics/content';
export { segmentAnalyticsNavigationHelper } from './analytics/navigation-events';
export { type PlaybackSnapshot, segmentAnalyticsPlayerHelper } from './analytics/player-events';
export { segmentSearchAnalyticsHelper } from './analytics/search-events';
export { segmentUserAnalyticsHelper } from './analytics/user-events';
export { getAppOverrideControllers } from './app-override-controllers';
export { AppBrowseController } from './browse/app-browse-controller';
export { getPageType } from './browse/page-types';
export { getWexaDeepLinkNavigationConfig } from './deep-links/groups';
export {
  handleWexaCollectionDeepLink,
  handleWexaDetailsOrPlayerDeepLink,
  wexaCustomDeepLinkHandler,
} from './deep-links/handlers';
export { useDeviceText } from './device-text';
export { getNavigationConfig } from './navigation-config';
export { type FormChecks, type ProfileErrors, type ProfileFields } from './profile/profile-rules';
export { useWEXAProfileValidation } from './profile/use-wexa-profile-validation';
export { useWexaOTPAuthentication } from './sign-in/use-wexa-otp-authentication';
export { useGetMyPasses } from './use-get-my-passes';
