import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { whileHidden } from '../../../platform/out-of-reach';
import { pagerBox } from '../../../platform/snapping';
import { useLatest } from '../../shared/use-latest';
import { KsTopTabs } from './KsTopTabs';
import { tabsOf, useTabsStyle } from './route-tabs';
import type { TabPagesProps, TabRoute } from './types';

interface SceneExtras {
  isLoading?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onPaginationLoadEnd?: () => void;
}

export interface KsNavigationTopTabsProps extends TabPagesProps, SceneExtras {
  renderScene: (route: TabRoute, extras: SceneExtras) => ReactNode;
  animationEnabled?: boolean;
  /** Wins over `animationEnabled`. */
  instantTabSwitch?: boolean;
  /** How many neighbouring screens are drawn in advance. */
  lazyPreloadDistance?: number;
  transparentSceneBackground?: boolean;
  renderTabBar?: (bar: MaterialTopTabBarProps) => ReactNode;
}

// Made with the first drawing: a television never draws one.
let navigator: ReturnType<typeof createMaterialTopTabNavigator> | undefined;
const getNavigator = () => (navigator ??= createMaterialTopTabNavigator());

interface PageProps {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/** The pages beside the current one stay mounted. */
function Page({ route, children }: PageProps) {
  const isShown = useNavigationState(({ routes, index }) => routes[index].key === route.key);
  return (
    <View {...whileHidden(!isShown)} style={styles.fill}>
      {children}
    </View>
  );
}

/** A navigator with one screen per tab. */
export function KsNavigationTopTabs(props: KsNavigationTopTabsProps) {
  const { routes, initialIndex = 0, renderScene, isLoading, onScroll, onPaginationLoadEnd } = props;
  const { animationEnabled = true, instantTabSwitch = false, swipeEnabled = true, lazyPreloadDistance = 0 } = props;
  const styleConfig = useTabsStyle(props);
  const latest = useLatest(props);
  const current = useRef(routes?.[initialIndex] ? initialIndex : 0);
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current) return;
    isReported.current = true;
    latest.current.onInitialIndexSet?.(latest.current.initialIndex ?? 0);
  }, [latest]);

  if (!routes?.length) return null;
  const Tabs = getNavigator();

  const drawTabBar = ({ state, navigation }: MaterialTopTabBarProps) => (
    <KsTopTabs
      tabs={tabsOf(routes)}
      selectedTabIndex={state.index}
      onSelectTab={(_, index) => {
        const target = state.routes[index];
        if (target && index !== state.index) navigation.navigate(target.name);
      }}
      styleConfig={styleConfig}
      scrollable={props.scrollable}
      handleAutoTabWidth={props.handleAutoTabWidth}
      tabItemViewStyle={props.tabItemViewStyle}
      style={props.tabContainerStyle}
    />
  );
  return (
    <View style={[styles.fill, props.style]}>
      <Tabs.Navigator
        initialRouteName={(routes[initialIndex] ?? routes[0]).key}
        screenLayout={({ route, children }: PageProps) => <Page route={route}>{children}</Page>}
        tabBar={props.renderTabBar ?? drawTabBar}
        style={[styles.navigator, pagerBox]}
        keyboardDismissMode="none" // else tabs that come late take it from whoever types on the page above
        screenListeners={{
          state: ({ data }: { data: unknown }) => {
            const { index } = (data as { state: { index: number } }).state;
            // The navigator also reports what changes inside its screens.
            if (index !== current.current) latest.current.onIndexChange?.(index);
            current.current = index;
          },
        }}
        screenOptions={{
          lazy: true,
          swipeEnabled,
          animationEnabled: !instantTabSwitch && animationEnabled,
          lazyPreloadDistance,
          ...(props.transparentSceneBackground && { sceneStyle: styles.transparent }),
        }}
      >
        {routes.map((route) => (
          <Tabs.Screen key={route.key} name={route.key} options={{ title: route.title }}>
            {() => renderScene(route, { isLoading, onScroll, onPaginationLoadEnd })}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  navigator: { flex: 1, maxWidth: '100%' },
  transparent: { backgroundColor: 'transparent' },
});
