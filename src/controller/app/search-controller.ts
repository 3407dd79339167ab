/*
 * Leads a press on a search result to a collection, a details page or the player. An explicit
 * target is followed first, then collections are picked out, and what remains is sorted by asking
 * the delegate. Whatever is to be played passes through `play`, which may put the PIN's screen
 * before the player. The delegate has to be set before presses arrive for its answers to count.
 */
import { PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { ContainerIdName, PressContext, ResourceDestinations } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { setNowPlayingResource, setSelectedResource, store } from '../../store';
import { NavigationTarget, ResourceType } from '../../types';
import { extractContainerIdName, getCollectionRoute } from './container';
import { startWithPin } from './parental-control';
import { setPlaybackSource } from './playback-source';
import type { SearchController } from './types';

const COLLECTION_TYPES: readonly (string | undefined)[] = [
  ResourceType.Sport,
  ResourceType.Category,
  ResourceType.Competition,
];
/**
 * A series as a whole isn't played, so a request to play one of these opens its details page
 * instead.
 */
const SERIES_TYPES: readonly (string | undefined)[] = [
  ResourceType.WebSeries,
  ResourceType.WebSeason,
  ResourceType.TVSeries,
  ResourceType.TVSeason,
];

/** Decides where a press on a search result leads. What has a page of its own is the browse controller's to say. */
export class SearchControllerImpl implements SearchController {
  private destinations?: ResourceDestinations;

  readonly setDelegateResourceDestinations = (destinations: ResourceDestinations): void => {
    this.destinations = destinations;
  };
  /**
   * With no delegate set, every record counts as having a details page and none as playable, so
   * presses fall back to the details screen.
   */
  readonly isEligibleForDetailsScreen = (resource: ResourceRecord): boolean =>
    this.destinations?.isEligibleForDetailsScreen(resource) ?? true;
  readonly isEligibleForPlayerScreen = (resource: ResourceRecord): boolean =>
    this.destinations?.isEligibleForPlayerScreen(resource) ?? false;

  readonly onResourcePress: SearchController['onResourcePress'] = ({ resource, containerP, navigateTo, context }) => {
    const container = containerP && extractContainerIdName(containerP);
    // A target wins over the kind of record: even a collection is then treated by its target.
    if (navigateTo) {
      this.handleNavigationTarget(navigateTo, resource, container, context);
    } else if (resource.resContainerType === 'Collection' || COLLECTION_TYPES.includes(resource.contentType)) {
      // Gets the container as it came, because `navigateToCollection` passes on its title rather
      // than the id and title pair.
      this.navigateToCollection(resource, containerP);
    } else {
      store.dispatch(setSelectedResource(resource));
      // Details are asked first, so a type that qualifies for both opens its page. One that
      // qualifies for neither is only selected in the store.
      if (this.isEligibleForDetailsScreen(resource)) navigationSDK.navigate('DetailsScreen', { resource, container });
      else if (this.isEligibleForPlayerScreen(resource)) this.play(resource, context);
    }
  };

  readonly onSearchPress = (): void => navigationSDK.navigate('Search');

  readonly navigateToCollection: SearchController['navigateToCollection'] = (resource, container) =>
    navigationSDK.navigate(getCollectionRoute(resource.collectionLayout), {
      resource,
      container: container?.getTitle?.(),
    });

  private handleNavigationTarget(
    target: NavigationTarget,
    resource: ResourceRecord,
    container?: ContainerIdName,
    context?: PressContext,
  ): void {
    // For a "tvseries" with the player as target this is false, and the branch for details below
    // takes it; a "movie" goes on to play. Targets other than these two do nothing.
    const isPlayer = target === NavigationTarget.Player && !SERIES_TYPES.includes(resource.contentType);
    if (isPlayer) {
      this.play(resource, context);
    } else if (target === NavigationTarget.Details || target === NavigationTarget.Player) {
      if (this.isEligibleForDetailsScreen(resource)) navigationSDK.navigate('DetailsScreen', { resource, container });
    }
  }

  private play(resource: ResourceRecord, context?: PressContext): void {
    // The callback may run at once or only after the right PIN, so the source and the now-playing
    // record are set inside it. A viewer who gives up at the PIN leaves both as they were.
    startWithPin(resource, (replace) => {
      setPlaybackSource(PlaybackSourceEnum.SEARCH);
      store.dispatch(setNowPlayingResource(resource));
      // True only after the PIN, when the player takes the place of the PIN's screen.
      const open = replace ? navigationSDK.replace : navigationSDK.navigate;
      open('Player', { resource, context });
    });
  }
}
