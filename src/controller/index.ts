export { appController } from './app/app-controller';
export { extractContainerIdName } from './app/container';
export { setPlaybackSource } from './app/playback-source';
export { useCodeExpiry } from './session/code-expiry';
export { NetworkContext, NetworkContextProvider, useNetworkStatus } from './session/network-context';
export { chooseProfile } from './ums/choose-profile';
export { evSetProfile } from './ums/evergent/profile-selection';
export { evSetAuthenticatedSession } from './ums/evergent/session';
export type {
  ProfileCatalogConfig,
  SessionOptions,
  UmsApplication,
  UmsContext,
  UmsResult,
  UserAuthDelegate,
} from './ums/types';
export { UmsController, type UmsProvider } from './ums/ums-controller';
