import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { address } from '../platform/address';
import { pageMemory } from '../platform/open-pages';
import { getTrail, isNotice, openAddress, openTrail, toPath } from './addresses';
import { resolveLink } from './deep-links';
import type { RouteArguments, RouteEntry } from './routes';
import type { NavigationConfig, PendingDeepLink } from './types';

type Page = { name: string; key?: string; params?: object };

/** Whether a stack among the open ones inside a page knows the route. */
const hasStackFor = (name: string, state: NavigationState | PartialState<NavigationState> | undefined): boolean => {
  if (!state) return false;
  if (state.type === 'stack' && state.routeNames?.includes(name)) return true;
  return hasStackFor(name, state.routes[state.index ?? 0].state);
};

const KEPT_PAGES = 'kept-pages';
const forgetKeptPages = () => pageMemory.keep(KEPT_PAGES, '');
/** The pages that were open before a reload, if that's where the start leads. */
const findKeptPages = (firstRoute: string, trail: readonly string[]): RouteEntry[] | undefined => {
  const pages: RouteEntry[] = JSON.parse(pageMemory.read(KEPT_PAGES) || '[]');
  const isWanted = pages[0]?.name === firstRoute && trail.includes(toPath(pages[pages.length - 1]) ?? '');
  return isWanted ? pages : undefined;
};

const STOREFRONTS = 'HomeScreen';
/** Notices that a viewer may pass without another start. */
const LEAD_ON: readonly string[] = ['ForceUpdate', 'SystemMessage'];

/** The page in front. The tabs of the storefronts are routes too, but parts of one page. */
const findPage = ({ routes, index }: NavigationState | PartialState<NavigationState>): Page => {
  const route = routes[index ?? routes.length - 1];
  return route.state && route.name !== STOREFRONTS ? findPage(route.state) : route;
};

/** Moves between screens, from anywhere, and keeps what was asked for while that wasn't possible. */
class NavigationSDK {
  private readonly container = createNavigationContainerRef<ParamListBase>();
  private config?: NavigationConfig;
  private isStarted = false;
  /** A link that came too early, or while a notice was in front. */
  private waitingLink?: string;
  private heldNavigation?: { name: string; params?: object };
  private pendingDeepLink?: PendingDeepLink;
  private deepLinkResource?: string;
  /** The states that the viewer can go forward to, by the number of their open pages. */
  private visits: NavigationState[] = [];
  private pageCount = 0;
  private rootKey?: string;

  /** Called at every start of the application, before its navigator shows. */
  readonly init = (config: NavigationConfig): void => {
    this.config = config;
    this.isStarted = false;
  };

  /** The start has come to its end: links may open now. */
  readonly markAppInitialized = (): void => {
    this.isStarted = true;
    this.openWaitingLink();
  };

  readonly isReady = (): boolean => this.container.isReady();

  get isAppReady(): boolean {
    return this.isStarted && this.isReady();
  }

  readonly getNavigationRef = () => this.container;

  readonly getCurrentRoute = (): Page | undefined => {
    const state = this.isReady() && this.container.getRootState();
    return state ? findPage(state) : undefined;
  };

  /** Opens a route on top of the current one. "Home" is there once: going there closes what's above it. */
  readonly navigate = <Name extends string>(...[name, params]: RouteArguments<Name>): void => {
    const current = this.getCurrentRoute();
    if (!current) return;
    if (current.name === 'NoNetwork' && name !== 'NoNetwork') {
      this.heldNavigation = { name, params };
      return;
    }
    if (name === 'Player' && params !== undefined) {
      this.openPlayer(params);
      return;
    }
    // A second page of the same kind is a page of its own, unless it asks for nothing else.
    const isAnother = current.name === name && name !== 'Home' && params !== undefined;
    this.container.dispatch(
      isAnother ? StackActions.push(name, params) : CommonActions.navigate(name, params, { pop: name === 'Home' }),
    );
  };

  /** One film plays at a time: there's no other to go back to, nor below the pages that have covered it since. */
  private openPlayer(params: object): void {
    const state = this.container.getRootState();
    const routes: Page[] = state?.routes.filter(({ name }) => name !== 'Player') ?? [];
    this.container.resetRoot({
      ...state,
      index: routes.length,
      routes: [...routes, { name: 'Player', params }],
    } as never);
  }

  /** Takes the place of the current page. Only a page of the home page's own stack can be replaced there. */
  readonly replace = <Name extends string>(...[name, params]: RouteArguments<Name>): void => {
    const state = this.container.getRootState();
    const current = state?.routes[state.index];
    if (!current) return;
    const wouldCloseHome = current.name === this.config?.homeRoute && !hasStackFor(name, current.state);
    this.container.dispatch(wouldCloseHome ? StackActions.push(name, params) : StackActions.replace(name, params));
  };

  /** Makes the given routes the whole stack. */
  readonly reset = (routes: readonly (RouteEntry | { name: string; params?: object })[]): void => {
    if (this.isReady()) this.container.resetRoot({ routes: [...routes] as PartialState<NavigationState>['routes'] });
  };

  readonly goBack = (): void => {
    if (this.isReady() && this.container.canGoBack()) this.container.goBack();
  };

  readonly hasPendingNavigation = (): boolean =>
    this.heldNavigation !== undefined || (this.isStarted && this.waitingLink !== undefined);

  /** Takes up what waited behind a notice. Answers false where there's no page to return to: then a start comes first. */
  readonly resumePendingNavigation = (): boolean => {
    if (!this.hasPendingNavigation() || !this.isReady() || !this.container.canGoBack()) return false;
    const held = this.heldNavigation;
    this.heldNavigation = undefined;
    if (held) this.container.dispatch(StackActions.replace(held.name, held.params));
    else this.container.goBack(); // the link opens as soon as the notice is gone
    return true;
  };

  /** Opens a link, or keeps it until that's possible. Links of others are ignored. */
  readonly setDeepLinkUrl = async (link: string, defer = false): Promise<void> => {
    if (defer || !this.isAppReady || isNotice(this.getCurrentRoute()?.name)) {
      this.waitingLink = link;
      return;
    }
    const target = this.config && (await resolveLink(link, this.config));
    if (!target || !this.isAppReady) return;
    const gate = this.findGate(target.screen, target.group);
    if (!gate) {
      this.navigate(target.screen, target.params);
      return;
    }
    const { screen, params } = target;
    if (!this.config?.customDeepLinkHandler?.({ ...target, nextScreen: gate }))
      this.setPendingDeepLink({ screen, params });
    const isOpen = this.container.getRootState()?.routes.some(({ name }) => name === gate);
    if (!isOpen) this.navigate(gate);
  };

  readonly setPendingDeepLink = (link: PendingDeepLink): void => {
    this.pendingDeepLink = link;
    address.keepNext(toPath({ name: link.screen, params: link.params }));
  };

  readonly getAndClearPendingDeepLink = (): PendingDeepLink | undefined => {
    const link = this.pendingDeepLink;
    this.pendingDeepLink = undefined;
    address.keepNext(undefined);
    return link;
  };

  /** The content that the deep link being served is about. */
  readonly setCurrentDeepLinkResource = (id: string | undefined): void => {
    this.deepLinkResource = id;
  };
  readonly getCurrentDeepLinkResource = (): string | undefined => this.deepLinkResource;

  /**
   * Has a reload open these pages with what was typed there, of which their addresses say nothing. Only this tab of the
   * browser knows it. The answer ends that.
   */
  readonly keepPages = (pages: readonly RouteEntry[]): (() => void) => {
    pageMemory.keep(KEPT_PAGES, JSON.stringify(pages));
    return forgetKeptPages;
  };

  /**
   * The stack to begin with: above the home page, the pages that the browser's address asks for. A start that leads
   * elsewhere first keeps the wanted page for later.
   */
  readonly getStartState = (firstRoute: string): PartialState<NavigationState> | undefined => {
    const trail = address.read();
    const wanted = trail[trail.length - 1] ?? '/';
    const route = openAddress(wanted);
    const keptPages = findKeptPages(firstRoute, trail);
    if (!route) this.waitingLink = wanted; // maybe a web link that was opened in the browser itself
    // After most notices the application starts once more, and finds the address again.
    if (isNotice(firstRoute) && !LEAD_ON.includes(firstRoute)) return undefined;
    if (!keptPages) forgetKeptPages();
    if (firstRoute === this.config?.homeRoute) {
      address.keepNext(undefined);
      return openTrail(trail);
    }
    address.forget();
    const isHomePage = route?.name === this.config?.homeRoute && !route?.params;
    if (route && !isHomePage) this.setPendingDeepLink({ screen: route.name, params: route.params });
    return keptPages && { routes: keptPages };
  };

  /** Keeps the browser's address and history in step. Called by the provider, while it lives. */
  readonly followAddress = (): (() => void) =>
    address.follow({
      getTrail: () => (this.isReady() ? getTrail(this.container.getRootState()) : undefined),
      travel: this.travel,
    });

  readonly onStateChange = (): void => {
    const state = this.container.getRootState();
    if (!state) return;
    if (state.key !== this.rootKey) {
      // A new stack: nobody returns to what was open before, such as the pages of a viewer who has signed out.
      if (this.rootKey) address.forget();
      this.rootKey = state.key;
      this.visits = [];
    }
    const { length } = getTrail(state);
    if (length > this.pageCount) this.visits.length = length; // a new road ends the one that led forward
    this.visits[length] = state;
    this.pageCount = length;
    address.settle();
    this.openWaitingLink();
    this.openPendingDeepLink(state);
  };

  private readonly travel = (steps: number, trail: readonly string[]): void => {
    const visit = this.visits[this.pageCount + steps];
    this.pageCount = Number.POSITIVE_INFINITY; // no new road
    this.container.resetRoot(getTrail(visit).join() === trail.join() ? visit : openTrail(trail));
    this.rootKey = this.container.getRootState()?.key;
  };

  private findGate(screen: string, groupName?: string): string | undefined {
    const groups = this.config?.deepLinkGroups ?? {};
    const group = groupName ? groups[groupName] : Object.values(groups).find((one) => one.screen === screen);
    return group?.gates?.find((gate) => gate.isNeeded())?.screen;
  }

  private openWaitingLink(): void {
    const link = this.waitingLink;
    if (!link || !this.isAppReady || isNotice(this.getCurrentRoute()?.name)) return;
    this.waitingLink = undefined;
    this.setDeepLinkUrl(link).catch(() => undefined); // a link that can't be resolved leads nowhere
  }

  /** Gates that end at the home page lead on to what the viewer came for. */
  private openPendingDeepLink({ routes, index }: NavigationState): void {
    if (!this.pendingDeepLink || routes[index].name !== this.config?.homeRoute) return;
    if (this.findGate(this.pendingDeepLink.screen)) return;
    const link = this.getAndClearPendingDeepLink();
    if (link) this.navigate(link.screen, link.params);
  }
}

export const navigationSDK = new NavigationSDK();
