import type { ReactNode } from 'react';
import type { AnalyticsConfig } from '../../analytics';
import type { ApiConfig, ContainerRecord, ResourceRecord } from '../../api';
import type { CatalogConfig } from '../../app-init/types';
import type { DetailsSDKConfig } from '../../details/types';
import type { NavigationConfig } from '../../navigation/types';
import type { PersonalizationSDKConfig } from '../../personalization/types';
import type { PlayerSDKConfig } from '../../player/types';
import type { EnvironmentState, NavigationTarget } from '../../types';
import type { UtilsPreferences } from '../../utils';

/** The application's own events: start-up, preview and player events. */
export interface AppEmitter {
  /** The answer ends the listening. */
  // biome-ignore lint/suspicious/noExplicitAny: every event has a payload of its own
  on(name: string, listener: (...payload: any[]) => void): () => void;
  emit(name: string, ...payload: unknown[]): void;
}

export type PlayAction = 'start-watching' | 'continue-watching' | 'play-again' | 'up-next' | 'watch-trailer';

/** Where a press happened. */
export type PressContext =
  'epg' | 'channels' | 'details' | 'search' | 'recommendations' | 'deeplink' | 'collections' | 'watchlist';

/** What routes are told about the rail or grid that a record came from. */
export type ContainerIdName = Pick<ContainerRecord, 'id' | 'getTitle'>;

export interface ResourcePressArgs {
  resource: ResourceRecord;
  /** The rail or grid that the card belongs to. */
  containerP?: ContainerRecord;
  container?: ContainerIdName;
  /** Take the place of the current route, as when one details screen follows another. */
  shouldSetFocusedResource?: boolean;
  replace?: boolean;
  navigateTo?: NavigationTarget;
  context?: PressContext;
  itemPosition?: number;
  moduleName?: string;
  searchFilter?: string;
}

export interface PlayerController {
  onPlayResource(
    resource: ResourceRecord,
    action?: PlayAction,
    isPinRequired?: boolean,
    container?: ContainerIdName,
    context?: PressContext,
  ): void;
  onPlayTrailer(resource: ResourceRecord): void;
  openPlayer(
    resource: ResourceRecord,
    action?: PlayAction,
    replace?: boolean,
    container?: ContainerIdName,
    context?: PressContext,
  ): void;
  renderPreviewPlayer(props: unknown): ReactNode;
}

export interface ResourceDestinations {
  isEligibleForDetailsScreen(resource: ResourceRecord): boolean;
  isEligibleForPlayerScreen(resource: ResourceRecord): boolean;
}

export interface BrowseController extends ResourceDestinations {
  onResourcePress(args: ResourcePressArgs): void;
}

export interface SearchController extends ResourceDestinations {
  onResourcePress(args: ResourcePressArgs): void;
  onSearchPress(): void;
  navigateToCollection(resource: ResourceRecord, container?: ContainerRecord): void;
  setDelegateResourceDestinations(delegates: ResourceDestinations): void;
}

type FromController = 'eventEmitter' | 'playerController' | 'browseController';

/** The edition's part of the player's configuration; the application controller adds the rest. */
export type PlayerConfig = Omit<PlayerSDKConfig, FromController | 'setLocalBookmark'>;
export type PersonalizationConfig = Omit<PersonalizationSDKConfig, 'playerController'>;
export type DetailsConfig = Omit<
  DetailsSDKConfig,
  FromController | 'onSubscribePress' | 'onUpgradePress' | 'previewPlayerWidget' | 'goBack' | 'handleSearch'
>;

/** Everything that a start-up hands to the application controller. */
export interface AppControllerConfig {
  apiConfig: ApiConfig;
  catalogConfig: CatalogConfig;
  umsProvider: 'evergent';
  playerConfig: PlayerConfig;
  personalizationConfig: PersonalizationConfig;
  detailsConfig: DetailsConfig;
  analyticsConfig: AnalyticsConfig;
  environment: EnvironmentState;
  navigationConfig: NavigationConfig;
  appOverrideControllers?: { browse?: BrowseController; player?: PlayerController };
  anonymousModeEnabled?: boolean;
  utilsConfig?: Partial<UtilsPreferences>;
}
