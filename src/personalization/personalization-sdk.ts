import type { PersonalizationSDKConfig } from './types';

export class PersonalizationSDK {
  config?: PersonalizationSDKConfig;

  init(config: PersonalizationSDKConfig): void {
    this.config = config;
  }

  getPlayerController() {
    return this.config?.playerController;
  }
}

export const PersonalizationSDKInstance = new PersonalizationSDK();
