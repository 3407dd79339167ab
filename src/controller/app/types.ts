/*
 * Sets out what a start-up has to supply to the application controller and what the search
 * controller offers. The configurations for the player, personalization and details are cut down
 * from those of their packages: the omitted keys can't be supplied by an edition through these
 * types. `AppControllerConfig` gathers them with the remaining settings into one object.
 */
import type { AnalyticsConfig } from '../../analytics';
import type { ApiConfig, ContainerRecord, ResourceRecord } from '../../api';
import type { DetailsSDKConfig } from '../../details';
import type {
  BrowseController,
  NavigationConfig,
  PlayerController,
  ResourceDestinations,
  ResourcePressArgs,
} from '../../navigation';
import type { PersonalizationSDKConfig } from '../../personalization';
import type { PlayerSDKConfig } from '../../player';
import type { EnvironmentState } from '../../types';
import type { UtilsPreferences } from '../../utils';
import type { CatalogConfig } from './catalog-config';

/**
 * Inherits the two eligibility questions, so a search controller can itself answer them, by way of
 * the delegate it is given.
 */
export interface SearchController extends ResourceDestinations {
  onResourcePress(args: ResourcePressArgs): void;
  onSearchPress(): void;
  navigateToCollection(resource: ResourceRecord, container?: ContainerRecord): void;
  setDelegateResourceDestinations(delegates: ResourceDestinations): void;
}

/**
 * Keys left out of both the player's and the details' configuration. A key added here disappears
 * from both.
 */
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
  /**
   * A single literal, so any other provider's name fails type checking.
   */
  umsProvider: 'evergent';
  playerConfig: PlayerConfig;
  personalizationConfig: PersonalizationConfig;
  detailsConfig: DetailsConfig;
  analyticsConfig: AnalyticsConfig;
  environment: EnvironmentState;
  navigationConfig: NavigationConfig;
  /**
   * The keys equal the values in `AppOverrideEligibleControllers`, and either can be given without
   * the other.
   */
  appOverrideControllers?: { browse?: BrowseController; player?: PlayerController };
  anonymousModeEnabled?: boolean;
  /** Titles of these ratings need no parental PIN. */
  ratingsWithoutPin?: readonly string[];
  /**
   * Partial, so a start-up names only the preferences it wants to set.
   */
  utilsConfig?: Partial<UtilsPreferences>;
}
