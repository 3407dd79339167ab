/*
 * Shows the storefront in one of three forms: a shimmer while there are no tabs, a plain page for
 * a single tab, and a tabbed template for more. Each tab has a ref to its list, through which the
 * page scrolls it to the top. Route parameters act as one-time orders: an effect carries them out
 * once tabs exist, then clears them. The selected index lives in a shared store, so a change of
 * tab needn't draw this page again.
 */
import { createRef, useCallback, useEffect, useMemo, useRef } from 'react';
import { StatusBar } from 'react-native';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  MainScreenHeader,
  useAppIsReady,
  useAppStartReport,
  useHomeScreenTopTabsState,
  usePageName,
  useSplashStatus,
} from '../../application';
import type { CatalogHandle } from '../../browse';
import { type TabRoute, useTheme } from '../../components';
import { findTab, HomeTemplateShimmer, reportTopTab, useCurrentStorefront, useTopTabs } from '../../screens';
import { SingleStorefront } from '../storefront/SingleStorefront';
import { StorefrontScreen, type StorefrontScreenProps } from '../storefront/StorefrontScreen';
import { HomeScreenTopTabsTemplate, type HomeTabsHandle } from './top-tabs/HomeScreenTopTabsTemplate';

/** Apart, because the page itself isn't drawn again for another tab. */
function TabName({ tabs }: { tabs: readonly { title: string }[] }) {
  const selected = useHomeScreenTopTabsState((state) => state.selectedTabIndex);
  usePageName(tabs[selected]?.title);
  return null;
}

/**
 * Reads the store without subscribing to it, and stands outside the component so that `useTopTabs`
 * gets the same function on each render.
 */
const getSelected = () => useHomeScreenTopTabsState.getState().selectedTabIndex;

/** The storefront: one page for each of its tabs. */
export function HomeScreen({ route, navigation }: ScreenProps<'HomeScreen'>) {
  const { tab: wantedTab, resetStack } = route.params ?? {};
  const { colors, spacings } = useTheme();
  const tabs = useTopTabs(getSelected);
  const navigator = useRef<HomeTabsHandle>(null);
  // One ref for each tab id, made anew when the tabs change. `scrollToTop` depends on both, so it
  // looks up an index in tabs and refs that belong together.
  const lists = useMemo(() => new Map(tabs.map(({ id }) => [id, createRef<CatalogHandle>()])), [tabs]);
  useCurrentStorefront();
  useAppIsReady();
  useAppStartReport(useSplashStatus().isDismissed);

  // A list that isn't mounted has an empty ref, and then nothing happens.
  const scrollToTop = useCallback(
    (index: number) => lists.get(tabs[index].id)?.current?.scrollToOffset({ offset: 0, animated: true }),
    [lists, tabs],
  );

  // Both parameters say what to do once, not how the page is.
  useEffect(() => {
    // While the tabs are missing, the parameters are kept. The effect runs again when the tabs
    // arrive and carries them out then.
    if (!tabs.length || (wantedTab === undefined && !resetStack)) return;
    // A reset wins over a wanted tab and goes to the first one. With a single tab there is no
    // navigator, so only the scrolling below has an effect.
    navigator.current?.navigateToIndex(resetStack ? 0 : findTab(tabs, wantedTab));
    navigator.current?.revealTabs();
    if (resetStack) scrollToTop(0);
    // Clearing them lets the same order work twice: a second `resetStack: true` would otherwise
    // change nothing, and the effect wouldn't run. The run that follows the clearing stops at the
    // first check.
    navigation.setParams({ tab: undefined, resetStack: undefined });
  }, [wantedTab, resetStack, tabs, navigation, scrollToTop]);

  const drawStorefront = (route: TabRoute, onScroll: StorefrontScreenProps['onScroll']) => {
    // The route's key is the tab's id. A key that is no longer among the tabs draws nothing.
    const tab = tabs.find(({ id }) => id === route.key);
    return tab && <StorefrontScreen {...tab} key={tab.id} ref={lists.get(tab.id)} onScroll={onScroll} />;
  };
  return (
    <AppBackground variant="image" drawing="storefront_background" isSafeArea={false}>
      <TabName tabs={tabs} />
      <StatusBar barStyle="light-content" backgroundColor={colors.background} />
      {tabs.length === 0 && (
        <>
          <MainScreenHeader showAirPlay />
          <HomeTemplateShimmer />
        </>
      )}
      {tabs.length === 1 && (
        <SingleStorefront {...tabs[0]} key={tabs[0].id} ref={lists.get(tabs[0].id)} paddingTop={spacings.xs} />
      )}
      {tabs.length > 1 && (
        <HomeScreenTopTabsTemplate
          ref={navigator}
          routes={tabs.map(({ id, title }) => ({ key: id, title }))}
          initialIndex={findTab(tabs, wantedTab)}
          renderScene={drawStorefront}
          onSelectTab={(index) => void reportTopTab(tabs[index])}
          onPressAgain={scrollToTop}
        />
      )}
    </AppBackground>
  );
}
