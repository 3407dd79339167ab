import type { PlayerSDKConfig, PlayerWidgets, UserAuthDelegate } from './types';

/** The one way to everything that plays. */
export class PlayerSDK {
  config?: PlayerSDKConfig;
  userAuthDelegate?: UserAuthDelegate;
  private readonly widgets: PlayerWidgets = {};

  init(config: PlayerSDKConfig): void {
    this.config = config;
  }

  getPlayerController() {
    return this.config?.playerController;
  }

  getBrowseController() {
    return this.config?.browseController;
  }

  getEventEmitter() {
    return this.config?.eventEmitter;
  }

  getWidgets(): PlayerWidgets {
    return this.widgets;
  }

  setPlayerAuthType(authType: PlayerSDKConfig['authType']): void {
    if (this.config) this.config.authType = authType;
  }

  /** From now on the delegate answers for the viewer whenever something is to be played. */
  async configurePlayer(delegate: UserAuthDelegate): Promise<void> {
    this.userAuthDelegate = delegate;
  }
}

export const PlayerSDKInstance = new PlayerSDK();
