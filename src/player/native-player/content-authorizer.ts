import type { PlatformAsset, PlatformClient, PlaybackAuthorization } from '../../platform/player';
import { facade } from './facade';

export interface ContentAuthorizerSettings {
  clientRegistrationEndpointURL?: string;
  contentAuthEndpointURL?: string;
  licenseRefreshEndPointURL?: string;
  platformClient: PlatformClient;
}

interface ContentAuthorizerModule {
  initWithConfig(settings: ContentAuthorizerSettings): Promise<void>;
  dispose(): Promise<void>;
  isConfigured(): Promise<boolean>;
  ensureClientRegistration(): Promise<void>;
  invalidateClientToken(): Promise<void>;
  authorizePlayback(asset: PlatformAsset, headers?: Record<string, string>): Promise<PlaybackAuthorization>;
  authorizePartnerPlayback(...args: unknown[]): Promise<unknown>;
}

/** Registers the device and has each playback authorised. */
export const contentAuthorizer = facade<ContentAuthorizerModule>(
  'KsZorContentAuthorizer',
  ['initWithConfig', 'dispose', 'isConfigured', 'invalidateClientToken'],
  ['ensureClientRegistration', 'authorizePlayback', 'authorizePartnerPlayback'],
);
