import { usePersonalizationStore } from './personalization-store';
import type { PersonalizationSDKConfig } from './types';

export class PersonalizationSDK {
  config?: PersonalizationSDKConfig;

  init(config: PersonalizationSDKConfig): void {
    this.config = config;
    const { ProfilePage, onNonPlayableResourcePress, containerProps, profilePageRails, personalizationApiConfig } =
      config;
    usePersonalizationStore.setState({
      ProfilePage,
      onNonPlayableResourcePress,
      containerProps,
      profilePageRails,
      personalizationApiConfig,
    });
  }

  getPlayerController() {
    return this.config?.playerController;
  }
}

export const PersonalizationSDKInstance = new PersonalizationSDK();
