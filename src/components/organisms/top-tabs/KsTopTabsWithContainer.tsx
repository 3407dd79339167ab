import { type ComponentType, type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SceneRendererProps, TabView, type TabViewProps } from 'react-native-tab-view';
import { FocusGuide } from '../../../platform/focus';
import { pagerBox } from '../../../platform/snapping';
import type { TabIdentity } from '../../molecules/tab-item/types';
import { useLatest } from '../../shared/use-latest';
import { KsTopTabs } from './KsTopTabs';
import { tabsOf, useTabsStyle } from './route-tabs';
import type { TabPagesProps, TabRoute } from './types';

export interface KsTopTabsWithContainerProps extends TabPagesProps {
  renderScene: (scene: SceneRendererProps & { route: TabRoute }) => ReactNode;
  /** With it the caller keeps the selection. */
  selectedIndex?: number;
  /** A press on another tab. */
  onSelectTab?: (tab: TabIdentity, index: number) => void;
  keyboardDismissMode?: TabViewProps<TabRoute>['keyboardDismissMode'];
  AboveTabsComponent?: ComponentType;
  renderTabBar?: () => ReactNode;
}

/** Tabs over pages, of which one is drawn at a time. */
export function KsTopTabsWithContainer(props: KsTopTabsWithContainerProps) {
  const { routes, initialIndex = 0, selectedIndex, renderScene, renderTabBar, AboveTabsComponent } = props;
  const styleConfig = useTabsStyle(props);
  const window = useWindowDimensions();
  const latest = useLatest(props);

  // Pages hand in new but equal lists with each drawing. Only other routes begin at the initial one again.
  const routeKeys = routes?.map(({ key }) => key).join('-') ?? '';
  const startIndex = routes?.[initialIndex] ? initialIndex : 0;
  const beginning = `${routeKeys} ${startIndex}`;
  const [own, setOwn] = useState({ beginning, index: startIndex });
  const ownIndex = own.beginning === beginning ? own.index : startIndex;
  const index = selectedIndex ?? ownIndex;
  const isControlled = selectedIndex !== undefined;

  useEffect(() => latest.current.onInitialIndexSet?.(latest.current.initialIndex ?? 0), [latest]);
  useEffect(() => {
    if (!isControlled && routeKeys) latest.current.onInitialIndexSet?.(startIndex);
  }, [isControlled, routeKeys, startIndex, latest]);

  const select = (next: number) => {
    setOwn({ beginning, index: next });
    props.onIndexChange?.(next);
  };
  const navigationState = useMemo(() => ({ index, routes: [...(routes ?? [])] }), [index, routes]);
  if (!routes?.length) return null;

  const drawTabBar = () => (
    <FocusGuide autoFocus>
      {AboveTabsComponent ? <AboveTabsComponent /> : null}
      <KsTopTabs
        tabs={tabsOf(routes)}
        selectedTabIndex={index}
        onSelectTab={(tab, pressed) => {
          if (pressed === index) return;
          select(pressed);
          props.onSelectTab?.(tab, pressed);
        }}
        styleConfig={styleConfig}
        scrollable={props.scrollable}
        handleAutoTabWidth={props.handleAutoTabWidth}
        tabItemViewStyle={props.tabItemViewStyle}
        style={props.tabContainerStyle}
      />
    </FocusGuide>
  );
  return (
    <View style={styles.fill}>
      <TabView<TabRoute>
        key={routeKeys}
        navigationState={navigationState}
        onIndexChange={(next) => {
          if (next !== index) select(next);
        }}
        renderTabBar={renderTabBar ?? drawTabBar}
        renderScene={(scene) => (scene.route.key === routes[index]?.key ? renderScene(scene) : <View />)}
        swipeEnabled={props.swipeEnabled ?? true}
        keyboardDismissMode={props.keyboardDismissMode}
        lazy
        initialLayout={{ width: window.width, height: window.height }}
        style={[pagerBox, props.style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
