import type { EffectCallback } from 'react';
import type { BrowseController, PlayerController } from '../navigation';
import type { getPersonalizationRails, usePersonalization } from '../personalization';

export type FocusEffectHook = (effect: EffectCallback) => void;

export interface BrowseSDKConfig {
  /** Decides where a press leads that the page doesn't handle itself. */
  browseController: BrowseController;
  playerController: PlayerController;
  /** Runs its callback whenever the screen gains focus. */
  useFocusEffect: FocusEffectHook;
  /** Keeps the viewer's personal rails current while a screen is shown. */
  usePersonalization: typeof usePersonalization;
  /** Fills a rail with the viewer's own records. */
  getPersonalizationRails: typeof getPersonalizationRails;
}

/** What the application has configured. It stands apart from the instance, which holds the components that read it. */
export const browseConfig: { current?: BrowseSDKConfig } = {};
