export { appController } from './app/app-controller';
export type * from './app/catalog-config';
export { extractContainerIdName } from './app/container';
export { AppOverrideEligibleControllers, NAVIGATE_TO_TAB_EVENT } from './app/overridable';
export {
  admitToPlayer,
  forgetPendingContent,
  isAdmittedToPlayer,
  isParentalControlOn,
  keepForPin,
  needsParentalPin,
  notePinGiven,
  startWithPin,
} from './app/parental-control';
export { validateAndPlayContent } from './app/play-content';
export { setPlaybackSource } from './app/playback-source';
export type * from './app/types';
export { useAppAuth } from './session/app-auth';
export { useCodeExpiry } from './session/code-expiry';
export { logoutIterableUser, setIterableUserId } from './session/iterable-user';
export { NetworkContext, NetworkContextProvider, useNetworkStatus } from './session/network-context';
export { useAppSessionCleanup } from './session/session-cleanup';
export { isIncomplete, useSessionRepair } from './session/session-repair';
export { useAppInit } from './start/app-init';
export { type UpdateRequest, useAppUpdate } from './start/app-update';
export { useForegroundTokenRefresh } from './start/foreground-token-refresh';
export { getPlaybackDimensions, useNpawContentDimensions } from './start/npaw-content-dimensions';
export { SystemMessageFailureType, useSystemMessages } from './start/system-messages';
export { chooseProfile } from './ums/choose-profile';
export { evSetProfile } from './ums/evergent/profile-selection';
export { evSetAuthenticatedSession } from './ums/evergent/session';
export type {
  ProfileCatalogConfig,
  SessionOptions,
  UmsApplication,
  UmsContext,
  UmsResult,
} from './ums/types';
export { UmsController, type UmsProvider } from './ums/ums-controller';
