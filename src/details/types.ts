import type { ComponentType } from 'react';
import type { AppEmitter, BrowseController, PlayerController } from '../controller/app/types';

export interface DetailsSDKConfig {
  showBanner: boolean;
  drawerWidth: number;
  /** Query templates of the two recommendation rails, in Base64. */
  mostPopularTemplate?: string;
  moreLikeThisTemplate?: string;
  /** The edition's action buttons and sections of the details screen. */
  useDetailsActionButtons?: unknown;
  getTabSection?: unknown;
  eventEmitter: AppEmitter;
  playerController: PlayerController;
  browseController: BrowseController;
  onSubscribePress: () => void;
  onUpgradePress: () => void;
  previewPlayerWidget?: ComponentType<Record<string, unknown>>;
  goBack: () => void;
  handleSearch: () => void;
}
