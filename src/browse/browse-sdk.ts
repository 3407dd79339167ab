import type { EffectCallback } from 'react';
import type { BrowseController, PlayerController } from '../controller/app/types';

export interface BrowseSDKConfig {
  browseController: BrowseController;
  playerController: PlayerController;
  /** Runs its callback whenever the screen gains focus. */
  useFocusEffect: (effect: EffectCallback) => void;
  /** Keeps the viewer's personal rails current while a screen is shown. */
  usePersonalization?: () => void;
  /** Fills a rail with the viewer's own records. */
  getPersonalizationRails?: (...args: never[]) => unknown;
}

export class BrowseSDK {
  config?: BrowseSDKConfig;

  init(config: BrowseSDKConfig): void {
    this.config = config;
  }

  get getBrowseController() {
    return this.config?.browseController;
  }

  get getPlayerController() {
    return this.config?.playerController;
  }

  get getFocusEffectHook() {
    return this.config?.useFocusEffect;
  }
}

export const BrowseSDKInstance = new BrowseSDK();
