/*
 * Sends a press on a content card to a screen. A collection goes to the route of its layout, while
 * any other record first becomes the store's selected resource and then opens the details screen.
 * The two type lists serve only the eligibility methods, which the press handler doesn't consult;
 * the search controller asks them when it is given an instance as its delegate.
 */
import type { ResourceRecord } from '../../api';
import type { BrowseController } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { setSelectedResource, store } from '../../store';
import { ResourceType } from '../../types';
import { extractContainerIdName, getCollectionRoute } from './container';

const DETAILS_TYPES: readonly (string | undefined)[] = [
  ResourceType.WebSeries,
  ResourceType.WebSeason,
  ResourceType.TVSeries,
  ResourceType.TVSeason,
  ResourceType.Movie,
];
const PLAYER_TYPES: readonly (string | undefined)[] = [
  ResourceType.WebEpisode,
  ResourceType.TVBonus,
  ResourceType.TVEpisode,
  ResourceType.Live,
  ResourceType.LiveChannel,
  ResourceType.ShortVideo,
  ResourceType.SportClip,
  ResourceType.SportHighlight,
  ResourceType.NewsClip,
  ResourceType.Trailer,
];

/** Decides where a press on a content card leads, in editions that don't decide it themselves. */
export class BrowseControllerImpl implements BrowseController {
  readonly onResourcePress: BrowseController['onResourcePress'] = ({
    resource,
    containerP,
    shouldSetFocusedResource,
  }) => {
    const container = containerP && extractContainerIdName(containerP);
    // Leaves before the dispatch below, so opening a collection doesn't change the selected
    // resource.
    if (resource.resContainerType === 'Collection') {
      navigationSDK.navigate(getCollectionRoute(resource.collectionLayout), { resource, container });
      return;
    }
    store.dispatch(setSelectedResource(resource));
    // With the flag set, the new details screen takes the place of the current one instead of
    // being stacked on it.
    const open = shouldSetFocusedResource ? navigationSDK.replace : navigationSDK.navigate;
    open('DetailsScreen', { resource, container });
  };

  readonly isEligibleForDetailsScreen = (resource?: ResourceRecord) => DETAILS_TYPES.includes(resource?.contentType);
  readonly isEligibleForPlayerScreen = (resource?: ResourceRecord) => PLAYER_TYPES.includes(resource?.contentType);
}
