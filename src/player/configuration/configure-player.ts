import { device } from '../../platform/device';
import { castAuthorizer } from '../cast/cast-authorizer';
import { initChromeCastSession } from '../cast/cast-session';
import { type PlayerConfiguration, playerContext } from '../context';
import { bookmarkService, contentAuthorizer, platformAuthorizer } from '../native-player';
import { answered } from '../native-player/native-calls';
import { updatePlayerState } from '../store/player-store';
import type { UserAuthDelegate } from '../types';
import { getPlatformClient } from './playback-settings';

const setUpServices = async (delegate: UserAuthDelegate) => {
  const config = playerContext.config;
  if (!config) throw new Error('The player has no configuration');
  await platformAuthorizer.initWithConfig(config.platformAuthConfig);
  platformAuthorizer.setUserAuthDelegate(delegate);
  await platformAuthorizer.ensureAuthorization();
  await contentAuthorizer.initWithConfig({
    clientRegistrationEndpointURL: config.clientRegURL,
    contentAuthEndpointURL: config.contentAuthURL,
    licenseRefreshEndPointURL: config.licenseRefreshURL,
    platformClient: getPlatformClient(),
  });
  // a client that isn't registered yet is registered with its first playback
  await contentAuthorizer.ensureClientRegistration().catch(() => undefined);
  await bookmarkService.initializeBookmarkService({ bookmarkServiceEndpoint: config.bookmarkURL });
};

/** The services are set up once. Later viewers only bring a delegate of their own. */
export const configurePlayer = async (delegate: UserAuthDelegate): Promise<PlayerConfiguration | undefined> => {
  const known = playerContext.services;
  if (known) {
    // first of all, so that nobody watches with the former viewer's rights
    known.platformAuthorizer.setUserAuthDelegate(delegate);
    await known.contentAuthorizer.invalidateClientToken();
    return undefined;
  }
  updatePlayerState('CONFIGURING');
  try {
    await answered(setUpServices(delegate));
  } catch {
    updatePlayerState('ERROR');
    return undefined;
  }
  if (!device.isTV) initChromeCastSession().catch(() => undefined); // films play without casting
  const configuration: PlayerConfiguration = {
    playerState: 'CONFIGURED',
    contentAuthorizer,
    bookmarkService,
    platformAuthorizer,
    castAuthorizer,
  };
  playerContext.services = configuration;
  updatePlayerState('CONFIGURED');
  return configuration;
};
