export * from './names';
export { HandsetNavigationRoutePathMapping, isContentRoute, PathConstants } from './paths/routes';
export { HandsetScreenPathTracker, type ScreenPathAttributes } from './paths/tracker';
export { SEGMENT_EVENT_SCHEMA } from './schema';
export { SegmentAnalyticsSDK, type SegmentConfig } from './sdk';
