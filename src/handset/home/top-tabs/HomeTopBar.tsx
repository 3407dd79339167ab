/*
 * Draws the header and the row of tabs over the storefronts, and slides both out of view as the
 * page below scrolls. Scroll events come in through the handle and end up in `useHidingBar`, whose
 * `isHidden` decides where the two parts stand. Their measured heights set how far they move, and
 * the header's and the whole bar's are also handed to the shared store. Focus inside the bar, a
 * press on a tab and the handle's `revealTabs` all bring it back.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { isTabletDevice } from '../../../app-theme';
import { MainScreenHeader, slide, useHeight, useHidingBar, useHomeScreenTopTabsState } from '../../../application';
import { KsTopTabs, type TabRoute, themedStyles, useTheme } from '../../../components';
import { useFocusEffect } from '../../../navigation';
import { MovingView } from '../../../platform/animation';
import { DeviceType } from '../../../types';
import { useDimensionsStore } from '../../../utils';

/** The header follows its tabs out of the screen. */
const HEADER_DELAY_MS = 80;

const TABLET_TAB_MIN_WIDTH = 100;

export interface HomeTopBarHandle {
  navigateToIndex: (index: number) => void;
  /** Brings the header and the tabs back into view. */
  revealTabs: () => void;
  /** Takes the scroll events of the page below. */
  followScroll: ReturnType<typeof useHidingBar>['followScroll'];
}

interface Props extends Pick<MaterialTopTabBarProps, 'state' | 'navigation'> {
  routes: readonly TabRoute[];
  onPressAgain: (index: number) => void;
  ref?: Ref<HomeTopBarHandle>;
}

/** Lies over the storefronts: the header, and the row of their tabs. */
export function HomeTopBar({ routes, state, navigation, onPressAgain, ref }: Props) {
  const { organisms, scale } = useTheme();
  const styles = useStyles();
  const isHandset = useDimensionsStore(({ deviceType }) => deviceType === DeviceType.Handset);
  // These heights outlive a render of the bar because they sit in the shared store; only the row's
  // own height is kept locally.
  const { headerHeight, setHeaderHeight, setTabBarHeight, reset } = useHomeScreenTopTabsState();
  const { isHidden, followScroll, reveal } = useHidingBar();
  const [rowHeight, setRowHeight] = useState(0);
  // Goes up by one with each focus of the screen. The tab row gets it as its scroll token, so each
  // visit hands it a new value even when the selected tab is the same.
  const [visits, setVisits] = useState(0);
  useFocusEffect(useCallback(() => setVisits((count) => count + 1), []));
  // `reset` is returned as the cleanup, so it runs when the bar unmounts and not when it mounts.
  useEffect(() => reset, [reset]);

  const navigateToIndex = useCallback(
    (index: number) => {
      // An index outside the routes finds nothing and is ignored.
      const route = state.routes[index];
      if (route) navigation.navigate(route.name);
    },
    [state, navigation],
  );
  // The handle is made anew when the navigator's state changes, because `navigateToIndex` reads
  // the routes from it.
  useImperativeHandle(ref, () => ({ navigateToIndex, followScroll, revealTabs: reveal }), [
    navigateToIndex,
    followScroll,
    reveal,
  ]);
  // Reveals the bar first in either case. With tab 1 selected, a press on 1 goes to
  // `onPressAgain`, and a press on 2 navigates.
  const press = (index: number) => {
    reveal();
    if (index === state.index) onPressAgain(index);
    else navigateToIndex(index);
  };

  // Wraps a setter as a layout handler. A height of zero is dropped, so the last real measurement
  // stays in use for the sliding.
  const keepHeight = (keep: (height: number) => void) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    if (height > 0) keep(height);
  };
  const bar = useHeight(setTabBarHeight);
  // Handsets take the theme's tab look unchanged; other devices get the same look with the tabs
  // centred.
  const look = organisms.topTabs?.defaultTabConfig;
  // The row lies below the header, so it has to travel its own height plus the header's. With a
  // header of 60 and a row of 40, the row moves by -100 and the header by -60.
  return (
    <View style={styles.bar} onFocus={reveal} {...bar}>
      <MovingView
        style={[styles.header, isHidden ? slide(-headerHeight, HEADER_DELAY_MS) : slide(0)]}
        onLayout={keepHeight(setHeaderHeight)}
      >
        <MainScreenHeader showAirPlay />
      </MovingView>
      <MovingView
        style={[styles.row, slide(isHidden ? -rowHeight - headerHeight : 0)]}
        onLayout={keepHeight(setRowHeight)}
      >
        <KsTopTabs
          tabs={routes.map(({ key, title }) => ({ id: key, name: title }))}
          selectedTabIndex={state.index}
          onSelectTab={(_, index) => press(index)}
          styleConfig={isHandset ? look : { ...look, justify: 'center' }}
          tabItemViewStyle={isTabletDevice() && { minWidth: scale(TABLET_TAB_MIN_WIDTH) }}
          scrollable
          scrollSelectedTabToken={visits}
        />
      </MovingView>
    </View>
  );
}

/**
 * `box-none` lets touches between the bar's children through to the storefront below. The header's
 * higher `zIndex` makes the row pass behind it while sliding.
 */
const useStyles = themedStyles(({ colors }) => ({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  header: { backgroundColor: colors.background, zIndex: 5 },
  row: { backgroundColor: colors.background },
}));
