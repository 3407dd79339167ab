import type { ComponentType, ReactElement } from 'react';
import type { ContainerRecord, ResourceRecord } from '../api';
import type { CardStyle, SeasonTab } from '../components';
import type { BrowseController, PlayerController } from '../navigation';
import type { AppEmitter } from '../types';
import type { ActionPresentation } from './action-buttons';

/** Whether an episode just opens, or what is offered first. */
export type GetEpisodeAction = (episode: ResourceRecord) => { presentation?: ActionPresentation };

/** Everything that the body of a television details page may show, whichever tab is selected. */
export interface TabSectionInput {
  selectedTabId?: string;
  resource: ResourceRecord;
  episodesList?: ContainerRecord;
  seasonsList: readonly SeasonTab[];
  /** Its tab's `id`. */
  selectedSeason?: string;
  recommendations?: ResourceRecord[];
  mostPopularShows?: ResourceRecord[];
  /** Room for the closed menu. */
  drawerWidth?: number;
  /** Whether a title of this rating plays without the PIN. */
  hasAccessToPlayVideo?: (rating?: string) => boolean;
  getEpisodesAction?: GetEpisodeAction;
  /** Stands where nothing is known. */
  naString?: string;
  directorString?: string;
  studioString?: string;
  moreLikeThisCard?: CardStyle;
  popularShowsCard?: CardStyle;
  castAndCrewCard?: CardStyle;
}

export type GetTabSection = (section: TabSectionInput) => ReactElement | null;

export interface DetailsSDKConfig {
  showBanner: boolean;
  drawerWidth: number;
  /** Query templates of the two recommendation rails, in Base64. */
  mostPopularTemplate?: string;
  moreLikeThisTemplate?: string;
  eventEmitter: AppEmitter;
  playerController: PlayerController;
  browseController: BrowseController;
  onSubscribePress: () => void;
  onUpgradePress: () => void;
  previewPlayerWidget?: ComponentType<Record<string, unknown>>;
  goBack: () => void;
  handleSearch: () => void;
}
