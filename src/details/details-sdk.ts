import type { DetailsSDKConfig } from './types';

export class DetailsSDK {
  config?: DetailsSDKConfig;

  init(config: DetailsSDKConfig): void {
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
}

export const DetailsSDKInstance = new DetailsSDK();
