/** How far the application's configuration has come. */
export const AppConfigureState = Object.freeze({
  NOT_CONFIGURED: 'NOT_CONFIGURED',
  CONFIGURING: 'CONFIGURING',
  CONFIGURED: 'CONFIGURED',
  FAILED: 'FAILED',
} as const);
export type AppConfigureState = (typeof AppConfigureState)[keyof typeof AppConfigureState];

/** Why a start didn't reach the first screen, or what the first screen has to deal with. */
export const AppConfigureFailureReason = Object.freeze({
  SessionTokenRefreshFailed: 'SessionTokenRefreshFailed',
  AppConfigFetchFailed: 'AppConfigFetchFailed',
  LocalizationFetchFailed: 'LocalizationFetchFailed',
  GeoRestrictionNeedToApply: 'GeoRestrictionNeedToApply',
  NetworkError: 'NetworkError',
  AppUpdateRequired: 'AppUpdateRequired',
  Unknown: 'Unknown',
  GetContactsFailed: 'GetContactsFailed',
  GetAccountFailed: 'GetAccountFailed',
  EntitlementsFetchFailed: 'EntitlementsFetchFailed',
  HNAuthTokenFetchFailed: 'HNAuthTokenFetchFailed',
} as const);
export type AppConfigureFailureReason = (typeof AppConfigureFailureReason)[keyof typeof AppConfigureFailureReason];

/** The stages at which a system message may show. */
export const SystemMessageStage = Object.freeze({
  Launch: 'launch',
} as const);
export type SystemMessageStage = (typeof SystemMessageStage)[keyof typeof SystemMessageStage];

export const SystemMessageFrequency = Object.freeze({
  Once: 'once',
  Session: 'session',
  Daily: 'daily',
  Weekly: 'weekly',
  Monthly: 'monthly',
} as const);
export type SystemMessageFrequency = (typeof SystemMessageFrequency)[keyof typeof SystemMessageFrequency];

/** Where a press on a content record leads. */
export const NavigationTarget = Object.freeze({
  Details: 'details',
  Player: 'player',
  Storefront: 'storefront',
  Collections: 'collections',
  CollectionsGrid: 'collections_grid',
  StorefrontCollection: 'storefront_collection',
} as const);
export type NavigationTarget = (typeof NavigationTarget)[keyof typeof NavigationTarget];

/** The screen that owns the preview player. */
export const ActiveScreen = Object.freeze({
  Home: 'home',
  Details: 'details',
  Player: 'player',
  Others: 'others',
} as const);
export type ActiveScreen = (typeof ActiveScreen)[keyof typeof ActiveScreen];

export const AppConstants = Object.freeze({
  /** The package that every viewer holds. */
  FREE_SKU: 'urn:package:free',
} as const);

/** The application's own events: start-up, preview and player events. */
export interface AppEmitter {
  /** The answer ends the listening. */
  // biome-ignore lint/suspicious/noExplicitAny: every event has a payload of its own
  on(name: string, listener: (...payload: any[]) => void): () => void;
  emit(name: string, ...payload: unknown[]): void;
}
