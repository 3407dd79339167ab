import { AppConfigureFailureReason } from '../../types';

export const AppStartErrorType = Object.freeze({
  AppConfig: 'appConfig',
  GeoRestriction: 'geoRestriction',
  Network: 'network',
} as const);
export type AppStartErrorType = (typeof AppStartErrorType)[keyof typeof AppStartErrorType];

/** The failures that leave no application to show. The others are dealt with by its first screen. */
export const START_ERRORS: Readonly<Partial<Record<AppConfigureFailureReason, AppStartErrorType>>> = {
  [AppConfigureFailureReason.NetworkError]: AppStartErrorType.Network,
  [AppConfigureFailureReason.AppConfigFetchFailed]: AppStartErrorType.AppConfig,
  [AppConfigureFailureReason.GeoRestrictionNeedToApply]: AppStartErrorType.GeoRestriction,
};
