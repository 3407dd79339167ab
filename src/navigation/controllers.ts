import type { ReactNode } from 'react';
import type { ContainerRecord, ResourceRecord } from '../api';
import type { NavigationTarget } from '../types';

// Who decides where a press on content leads. Packages get them with their configuration.

export type PlayAction = 'start-watching' | 'continue-watching' | 'play-again' | 'up-next' | 'watch-trailer';

/** Where a press happened. */
export type PressContext =
  'epg' | 'channels' | 'details' | 'search' | 'recommendations' | 'deeplink' | 'collections' | 'watchlist' | 'myPasses';

/** What routes are told about the rail or grid that a record came from. */
export type ContainerIdName = Pick<ContainerRecord, 'id' | 'getTitle'>;
/** The player goes on with the rail's full list: it's told where that is, too. */
export type PlayedContainer = ContainerIdName &
  Partial<Pick<ContainerRecord, 'containerLayout' | 'containerExtraData'>>;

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
    container?: PlayedContainer,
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
