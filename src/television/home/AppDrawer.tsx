import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DrawerMenuItem, KsDrawer, markDrawerSelection, useDrawerStore, useTheme } from '../../components';
import { navigationSDK, toHomeScreen } from '../../navigation';
import { listenToBack } from '../../platform/back-key';
import { FocusGuide, useHasMovedFocus, useRemoteEvents } from '../../platform/focus';
import type { MenuEntry } from './use-menu';

interface Props {
  menu: MenuEntry[];
  navigation: { dispatch: (action: CommonActions.Action) => void };
  /** Gives the focus back to the page, where it was. */
  focusPage: () => void;
  /** Does so as soon as the page that was chosen has anything to focus. */
  awaitPage: () => void;
  isHidden: boolean;
  /** No other page lies over the main ones. */
  isInFront: boolean;
  /** Whether the page beside it has had the focus. */
  isPageReady: boolean;
  /** The focus is on its way there. Apple's televisions would send it back to the menu, where it came from. */
  isPageAwaited: boolean;
}

/** Editions that name no gradient for their open menu have this one. */
const DEFAULT_GRADIENT = 'gradients3';

/** The first keys are meant for the page, which takes no longer as a rule. */
const PAGE_COMES_MS = 1000;

/**
 * The menu of the television's main pages. It leaves the focus to the page until that is there, unless the viewer
 * presses a key while that is late.
 */
export function AppDrawer(props: Props) {
  const { menu, navigation, focusPage, awaitPage, isHidden, isInFront, isPageReady, isPageAwaited } = props;
  const { backgroundColor, backgroundGradient = DEFAULT_GRADIENT } = useTheme().organisms.drawer ?? {};
  const isOpen = useDrawerStore(({ drawerStatus }) => drawerStatus === 'open');

  useEffect(() => {
    if (!isOpen) return;
    return listenToBack(() => {
      const { drawerStatus, updateDrawerStatus } = useDrawerStore.getState();
      if (drawerStatus !== 'open') return false;
      focusPage();
      // The menu itself notices a moment later. A press that comes before is meant for the page.
      updateDrawerStatus('closed');
      return true;
    });
  }, [isOpen, focusPage]);
  const [isPageLate, setIsPageLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsPageLate, PAGE_COMES_MS, true);
    return () => clearTimeout(timer);
  }, []);
  const isAsked = useHasMovedFocus(isInFront && !isHidden && isPageLate);
  // By itself the focus would go to the nearest card, and not to the one that it came from. It goes a moment later:
  // at once, the same key would move it once more.
  useRemoteEvents(({ eventType }) => {
    if (eventType === 'right' && useDrawerStore.getState().drawerStatus === 'open') setTimeout(focusPage);
  });

  const open = (item: DrawerMenuItem) => {
    const entry = menu.find(({ id }) => id === item.id);
    if (!entry) return;
    markDrawerSelection();
    if (entry.route === 'Search') {
      navigationSDK.navigate('Search');
      return;
    }
    const params = entry.tab === undefined ? undefined : toHomeScreen({ tab: entry.tab }).params;
    navigation.dispatch(CommonActions.navigate(entry.route, params));
    awaitPage();
  };
  return (
    <View aria-hidden={isHidden} style={[styles.layer, isHidden && styles.hidden]}>
      <FocusGuide trapFocusRight focusable={(isPageReady || isAsked) && !isPageAwaited} style={styles.guide}>
        <KsDrawer
          adaptedMenus={menu}
          onTabPress={open}
          backgroundColor={backgroundColor}
          backgroundGradient={backgroundGradient}
          applyCenterAlignment
          headerWrapperStyle={styles.header}
        />
      </FocusGuide>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  guide: { flex: 1, pointerEvents: 'box-none' },
  // The items are centred below a header, also below an empty one.
  header: { height: 1 },
  hidden: { display: 'none' },
});
