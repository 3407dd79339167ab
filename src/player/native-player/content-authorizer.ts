import { facade } from './facade';

/** Registers the device and has each playback authorised. */
export const contentAuthorizer = facade(
  'KsZorContentAuthorizer',
  ['initWithConfig', 'dispose', 'isConfigured', 'invalidateClientToken'],
  ['ensureClientRegistration', 'authorizePlayback', 'authorizePartnerPlayback'],
);
