/*
 * Turns a press on a card into one report and at most one opened page. A press is first stripped
 * of what the card added, then getDestination picks the kind of page from the wanted target, the
 * entitlements and the kind of record. The report goes out before the page opens, and the matching
 * open method works out the route and its params. Most routes pass through one repeat guard, which
 * remembers the last opening for the whole controller.
 */
import { KsAnalyticsInstance, PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { withoutCardProps } from '../../components';
import { appController, extractContainerIdName, setPlaybackSource, startWithPin } from '../../controller';
import type {
  BrowseController,
  ContainerIdName,
  PlayedContainer,
  PressContext,
  ResourcePressArgs,
} from '../../navigation';
import { navigationSDK, toHomeScreen } from '../../navigation';
import { setSelectedResource, store } from '../../store';
import { NavigationTarget } from '../../types';
import { ContentLinkType, segmentAnalyticsBrowseHelper } from '../analytics/browse-events';
import { getDestination, isCollectionKind, isDetailsKind, isPlayerKind } from './destination';
import { getPageType } from './page-types';

/** A second press on the same card this soon is a slip of the finger. */
const REPEAT_GUARD_MS = 200;

/** Places that report their presses themselves. */
const REPORTED_ELSEWHERE: readonly (PressContext | undefined)[] = [
  'collections',
  'search',
  'epg',
  'watchlist',
  'recommendations',
];

/** Where a see-all link leads: "collection/winter-sport", "tab/movies". */
function readSeeAllTarget({ collectionLayout, containerExtraData }: ResourceRecord) {
  if (collectionLayout !== 'navigation') return undefined;
  // Accepts exactly two path parts: "Sport/rowing" gives kind "sport" and value "rowing", whose
  // case is kept. A full web address doesn't match because of its double slash, so the collection
  // opens as an ordinary one.
  const [, kind, value] = /^\/?([^/]+)\/([^/?#]+)\/?$/.exec(containerExtraData?.containerSeeAllNu ?? '') ?? [];
  return kind && value ? { kind: kind.toLowerCase(), value } : undefined;
}

/** Decides where a press on a card leads. Lists call the operations without their object, so they're bound. */
export class AppBrowseController implements BrowseController {
  /**
   * Holds one opening only, so another card pressed in between makes the first one open again at
   * once. The empty key matches no real one, as those contain commas.
   */
  private lastOpened = { key: '', at: 0 };

  readonly isEligibleForDetailsScreen = (resource?: ResourceRecord) => isDetailsKind(resource?.contentType);
  readonly isEligibleForPlayerScreen = (resource?: ResourceRecord) => isPlayerKind(resource?.contentType);

  readonly onResourcePress = (args: ResourcePressArgs): void => {
    if (!args.resource) return;
    const { context, navigateTo } = args;
    // Card handlers and positions must not travel on into route params or the store.
    const resource = withoutCardProps(args.resource);
    const container = args.containerP ?? args.container;
    const isReplacing = Boolean(args.replace || args.shouldSetFocusedResource);
    const destination = getDestination(resource, navigateTo);

    // Has to come before the navigation: the report takes its page type from the route in front,
    // which would otherwise be the new page.
    this.report(resource, container, destination === 'player', args);
    if (destination === 'storefront') this.openStorefront();
    if (destination === 'collection') this.openCollection(resource, container, navigateTo);
    if (destination === 'event-access') {
      this.once('EventAccess', resource, container, () => navigationSDK.navigate('EventAccess', { resource }));
    }
    if (destination === 'details') this.navigateToDetailsScreen(resource, container, isReplacing);
    if (destination === 'player') this.openPlayer(resource, container, context, isReplacing);
  };

  readonly navigateToDetailsScreen = (resource: ResourceRecord, container?: ContainerIdName, replace = false): void =>
    this.once('DetailsScreen', resource, container, () => {
      // Runs inside the guard, so a dropped press leaves the selected resource as it was.
      store.dispatch(setSelectedResource(resource));
      const params = { resource, container: container && extractContainerIdName(container) };
      if (replace) navigationSDK.replace('DetailsScreen', params);
      else navigationSDK.navigate('DetailsScreen', params);
    });

  private openPlayer(resource: ResourceRecord, container?: PlayedContainer, context?: PressContext, replace = false) {
    this.once('Player', resource, container, () => {
      const { containerLayout, containerExtraData } = container ?? {};
      const from = container && { ...extractContainerIdName(container), containerLayout, containerExtraData };
      // Kept as a callback because startWithPin may lead to the PIN page first. Following is true
      // only when a player in front is being replaced, and that way asks for no PIN here.
      const play = (isFollowing: boolean) => {
        // With a context the player's controller names the source itself.
        if (!context) setPlaybackSource(PlaybackSourceEnum.CAROUSEL);
        appController.playerController.openPlayer(resource, undefined, isFollowing, from, context);
      };
      // One player at a time; any other page waits below it.
      if (replace && navigationSDK.getCurrentRoute()?.name === 'Player') play(true);
      else startWithPin(resource, play);
    });
  }

  private openCollection(resource: ResourceRecord, container?: ContainerIdName, navigateTo?: NavigationTarget) {
    const target = readSeeAllTarget(resource);
    if (target?.kind === 'tab') {
      // Tabs don't pass the repeat guard. "/tab/movies" opens Home with the tab "movies".
      navigationSDK.navigate('Home', toHomeScreen({ tab: target.value }));
      return;
    }
    // Any other kind, or no link at all, falls through to the collection's own page below.
    if (isCollectionKind(target?.kind)) {
      const params = { collectionNu: target.value, deepLinkType: target.kind };
      this.once('DeepLinkCollection', resource, container, () => navigationSDK.navigate('DeepLinkCollection', params));
      return;
    }
    // An explicit target outranks the layout: a collection of layout "grid" still opens as
    // StorefrontCollection when that is the target.
    const isGrid = navigateTo === NavigationTarget.CollectionsGrid || resource.collectionLayout === 'grid';
    const route =
      isGrid && navigateTo !== NavigationTarget.StorefrontCollection ? 'CollectionsGrid' : 'StorefrontCollection';
    // These pages get the title of the rail as plain text, with its id beside it only if there is
    // one.
    const params = { resource, container: container?.getTitle(), ...(container?.id && { containerId: container.id }) };
    this.once(route, resource, container, () => navigationSDK.navigate(route, params));
  }

  private openStorefront() {
    if (navigationSDK.getCurrentRoute()?.name !== 'HomeScreen') navigationSDK.reset([{ name: 'Home' }]);
  }

  private once(route: string, resource: ResourceRecord, container: ContainerIdName | undefined, open: () => void) {
    // Film a-movie in rail-1 gives "DetailsScreen,a-movie,rail-1"; without a rail the last part is
    // empty. The same film in another rail is therefore a new press.
    const key = [route, resource.id, container?.id].join();
    const now = Date.now();
    // Time counts from the last opening, as a dropped press doesn't renew it: a press after 199 ms
    // is dropped, one after 200 ms opens.
    if (key === this.lastOpened.key && now - this.lastOpened.at < REPEAT_GUARD_MS) return;
    this.lastOpened = { key, at: now };
    open();
  }

  private report(
    resource: ResourceRecord,
    container: ContainerIdName | undefined,
    opensPlayer: boolean,
    { context, itemPosition, moduleName, searchFilter }: ResourcePressArgs,
  ) {
    segmentAnalyticsBrowseHelper().onContentLinkClicked(resource, container, {
      contentLinkType: opensPlayer ? ContentLinkType.PLAY : ContentLinkType.DETAIL,
      pageType: getPageType(navigationSDK.getCurrentRoute()?.name),
      itemPosition,
      moduleName,
      searchFilter,
    });
    // A press without a rail sets no container attributes. The groups are handed over before the
    // click event, and nothing waits for them.
    if (container?.id) void KsAnalyticsInstance.setAttributesGroup('container', container);
    void KsAnalyticsInstance.setAttributesGroup('resource', resource);
    if (!REPORTED_ELSEWHERE.includes(context)) void KsAnalyticsInstance.reportEvent('CONTAINER_CLICK');
  }
}
