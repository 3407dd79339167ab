import { createEmitter } from '../utils';
import type { castAuthorizer } from './cast/cast-authorizer';
import type { bookmarkService } from './native-player/bookmarks';
import type { contentAuthorizer } from './native-player/content-authorizer';
import type { platformAuthorizer } from './native-player/platform-authorizer';
import type { PlayerSDKConfig } from './types';

/** What a playback needs of the platform's services. There's none before they're all set up. */
export interface PlayerConfiguration {
  playerState: 'CONFIGURED';
  contentAuthorizer: typeof contentAuthorizer;
  bookmarkService: typeof bookmarkService;
  platformAuthorizer: typeof platformAuthorizer;
  castAuthorizer: typeof castAuthorizer;
}

/** What the application has given the player. The façade fills it; everything below the façade reads it here. */
export const playerContext = {
  config: undefined as PlayerSDKConfig | undefined,
  services: null as PlayerConfiguration | null,
  /** Between the controls and the screen that lays them out. */
  localEvents: createEmitter(),
};
