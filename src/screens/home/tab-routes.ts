import { getChildKind } from '../../application';
import type { ProfileRecord } from '../../types';

/** The main tabs, in the order of their bar. */
export const TabRouteNames = Object.freeze({
  HOME_BOTTOM_NAVIGATION: 'HomeBottomNavigation',
  MY_HUB: 'MyHub',
  CATEGORIES: 'Categories',
  CHANNELS: 'Channels',
  MORE: 'More',
} as const);
export type TabRouteNames = (typeof TabRouteNames)[keyof typeof TabRouteNames];

/** URL names of storefront tabs that have a main tab of their own. */
export const DefaultStorefrontBottomUrlName = Object.freeze({ Categories: 'categories', MyHub: 'myhub' } as const);

const { HOME_BOTTOM_NAVIGATION, MY_HUB, MORE } = TabRouteNames;
const ALL_TABS: readonly TabRouteNames[] = Object.values(TabRouteNames);
const CHILDREN_TABS: readonly TabRouteNames[] = [HOME_BOTTOM_NAVIGATION, MY_HUB, MORE];

/** The main tabs that a profile has. */
export const getTabRoutes = (profile?: ProfileRecord) => (getChildKind(profile) ? CHILDREN_TABS : ALL_TABS);
