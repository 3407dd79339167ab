import { useLayoutEffect, useMemo } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { homeStore } from '../../browse';
import { useLatest } from '../../components';
import { appController } from '../../controller';
import { segmentAnalyticsHelper } from '../../overrides';
import { store, useAppSelector, useLoad } from '../../store';
import { DefaultStorefrontBottomUrlName } from './tab-routes';

const ELSEWHERE: readonly string[] = Object.values(DefaultStorefrontBottomUrlName);

const describeStorefront = (tabID: string, tabName: string) => {
  const { storefrontId: storefrontID, storefrontName } = store.getState().storefrontTabs;
  return KsAnalyticsInstance.updateGroupAttributes('storefront', { storefrontID, storefrontName, tabID, tabName });
};

/** The storefront itself goes into the store. */
async function fetchStorefront(): Promise<true> {
  await appController.getCatalogFacade();
  if (!store.getState().storefrontTabs.storefrontId) throw new Error('There is no storefront');
  return true;
}

/** All tabs of the storefront, for a main tab: whichever of them opens first. */
export function useStorefrontTabs() {
  const tabs = useAppSelector(({ storefrontTabs }) => storefrontTabs.tabs);
  useLoad(fetchStorefront, tabs.length > 0 ? undefined : 'storefront');
  useLayoutEffect(() => homeStore.getState().setTopTabs(tabs), [tabs]);
  return tabs;
}

/**
 * The tabs of the home page: those of the storefront that have no main tab of their own. `getSelected` tells the place of
 * the one in front, also when the storefront is read anew.
 */
export function useTopTabs(getSelected: () => number) {
  const tabs = useStorefrontTabs();
  const storefrontId = useAppSelector(({ storefrontTabs }) => storefrontTabs.storefrontId);
  const topTabs = useMemo(
    () => tabs.filter(({ urlName }) => !ELSEWHERE.includes(urlName)).map((tab) => ({ ...tab, title: tab.getTitle() })),
    [tabs],
  );
  const latest = useLatest(getSelected);
  useLayoutEffect(() => {
    const tab = topTabs[latest.current()] ?? topTabs[0];
    if (!tab?.id || !storefrontId) return;
    homeStore.getState().setStorefrontId(storefrontId);
    void describeStorefront(tab.id, tab.title);
  }, [latest, topTabs, storefrontId]);
  return topTabs;
}
export type HomeTopTab = ReturnType<typeof useTopTabs>[number];

/** The tab that a link or a card asks for by URL name; the first one when there's no such tab. */
export const findTab = (tabs: readonly Pick<HomeTopTab, 'urlName' | 'title'>[], wanted = ''): number =>
  Math.max(
    tabs.findIndex(({ urlName, title }) => (urlName || title).toLowerCase() === wanted.toLowerCase()),
    0,
  );

export async function reportTopTab({ id, title, urlName }: HomeTopTab): Promise<void> {
  await describeStorefront(id, title).catch(() => undefined); // what follows is worth reporting all the same
  void KsAnalyticsInstance.reportEvent('TAB_CLICK');
  void KsAnalyticsInstance.reportEvent('STOREFRONT_TAB_CHANGE');
  segmentAnalyticsHelper().onNavigationLinkClickFromRoute(title, urlName, { homeTabNu: urlName });
}
