import { type ReactNode, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useHomeScreenTopTabsState } from '../../../application';
import { KsNavigationTopTabs, type TabRoute } from '../../../components';
import { HomeTopBar, type HomeTopBarHandle } from './HomeTopBar';

export type HomeTabsHandle = Pick<HomeTopBarHandle, 'navigateToIndex' | 'revealTabs'>;

interface Props {
  routes: readonly TabRoute[];
  initialIndex: number;
  renderScene: (route: TabRoute, onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) => ReactNode;
  onSelectTab: (index: number) => void;
  /** A press on the tab that is shown already. */
  onPressAgain: (index: number) => void;
  ref?: Ref<HomeTabsHandle>;
}

/** Storefronts side by side, under a header and tabs that make room while the viewer scrolls down. */
export function HomeScreenTopTabsTemplate({
  routes,
  initialIndex,
  renderScene,
  onSelectTab,
  onPressAgain,
  ref,
}: Props) {
  // The bar follows the scrolling on its own: the storefronts aren't drawn again for it.
  const bar = useRef<HomeTopBarHandle>(null);
  const followScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => bar.current?.followScroll(event),
    [],
  );
  const { setSelectedTabIndex } = useHomeScreenTopTabsState.getState();
  useImperativeHandle(
    ref,
    () => ({
      navigateToIndex: (index) => bar.current?.navigateToIndex(index),
      revealTabs: () => bar.current?.revealTabs(),
    }),
    [],
  );
  return (
    <KsNavigationTopTabs
      routes={routes}
      initialIndex={initialIndex}
      onInitialIndexSet={setSelectedTabIndex}
      onIndexChange={(index) => {
        setSelectedTabIndex(index);
        bar.current?.revealTabs();
        onSelectTab(index);
      }}
      renderScene={(route) => renderScene(route, followScroll)}
      renderTabBar={({ state, navigation }) => (
        <HomeTopBar ref={bar} routes={routes} state={state} navigation={navigation} onPressAgain={onPressAgain} />
      )}
      swipeEnabled={false}
      transparentSceneBackground
    />
  );
}
