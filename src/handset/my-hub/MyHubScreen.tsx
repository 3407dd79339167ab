/*
 * Puts the viewer's list, passes and begun titles into tabs under the main header. One hook
 * requests the personalization rails and tells whether they are still awaited; another loads the
 * passes and decides whether their tab is shown. The routes are built from that on each render,
 * and `drawTab` picks the content by key.
 */
import { useCallback, useState } from 'react';
import { StatusBar } from 'react-native';
import { useAskAgain } from '../../api';
import { AppBackground, getChildKind, MainScreenHeader, useIsWide, usePageName } from '../../application';
import { KsTopTabsWithContainer, useTheme } from '../../components';
import { useText } from '../../localization';
import { useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper, useGetMyPasses } from '../../overrides';
import { usePersonalization } from '../../personalization';
import { useAppSelector } from '../../store';
import { AppConstants, PersonalizationTag } from '../../types';
import { ContinueWatching, MyList } from './MyHubGridTemplate';
import { MyPasses } from './MyPasses';

const MyHubTab = Object.freeze({
  MyListTab: 'myList',
  MyProducts: 'myProducts',
  ContinueWatchingTab: 'continueWatching',
} as const);

const ACTIVE_STATUS = 'active';

/**
 * Stands outside the hook so that the same object is passed on every render.
 */
const personalizationOptions = {
  updateOnFocus: true,
  fetchPersonalizationDelay: 300,
  overridePersonalizationConfigApi: {
    rails: [PersonalizationTag.Favorite, PersonalizationTag.ContinueWatching],
    becauseYouWatchedLimit: undefined,
  },
};

/** Whether the profile's own rails are still to come, be it that they will be asked for again. */
function useAreRailsAwaited(): boolean {
  usePersonalization(personalizationOptions);
  // `Date.now` is passed as a function, so React calls it once, on the first render, and the time
  // stays fixed while the page is mounted.
  const [openedAt] = useState(Date.now);
  // Opened at 1000, rails last updated at 900 are still awaited, and those updated at 1200 are
  // not. After an error they count as awaited whatever the time, so the lists show placeholders
  // and not the empty message.
  return useAppSelector(({ personalization: { lastUpdated, isError } }) => lastUpdated < openedAt || isError);
}

/** The account's passes, asked for with each visit. */
function usePasses() {
  const { passesContent, isLoading, error, refetchMyPasses } = useGetMyPasses();
  // `void` drops the promise, because a focus effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void refetchMyPasses(), [refetchMyPasses]));
  useAskAgain({ error, isLoading, askAgain: refetchMyPasses });

  const isChild = useAppSelector(({ user }) => !!getChildKind(user.selectedProfile));
  // An entitlement counts when it has a SKU other than the free one and its status is active in
  // any letter case, so `Active` passes. Without entitlements the result is undefined, and the
  // loaded passes decide alone.
  const hasPass = useAppSelector(({ user }) =>
    user.userEntitlements?.some(
      ({ ovpSKU, status }) =>
        ovpSKU && ovpSKU !== AppConstants.FREE_SKU && String(status).toLowerCase() === ACTIVE_STATUS,
    ),
  );
  // A child's profile doesn't get the tab, even when the account has passes. For others an active
  // entitlement is enough, so the tab can show up before the passes have loaded.
  return { passesContent, isLoading, error, isShown: !isChild && (hasPass || passesContent.length > 0) };
}

/** What belongs to the viewer: the list, the passes, and what was begun. */
export function MyHubScreen() {
  const text = useText();
  usePageName(text('home.myList'));
  const { colors, spacings } = useTheme();
  const isWide = useIsWide();
  const isAwaited = useAreRailsAwaited();
  const passes = usePasses();
  // The passes stand in the middle, so the last tab is at index 1 or 2 depending on them. Tabs are
  // therefore told apart by key and not by position.
  const routes = [
    { key: MyHubTab.MyListTab, title: text('myHub.myList.title') },
    ...(passes.isShown ? [{ key: MyHubTab.MyProducts, title: text('myHub.myPasses.title') }] : []),
    { key: MyHubTab.ContinueWatchingTab, title: text('myHub.continueWatching.title') },
  ];

  // A key that is neither of the two named ones falls through to the passes.
  const drawTab = (key: string) => {
    if (key === MyHubTab.MyListTab) return <MyList isLoading={isAwaited} />;
    if (key === MyHubTab.ContinueWatchingTab) return <ContinueWatching isLoading={isAwaited} />;
    return <MyPasses isLoading={passes.isLoading} contentData={passes.passesContent} error={passes.error} />;
  };
  return (
    <AppBackground variant="image" drawing="storefront_background" isSafeArea={false}>
      <StatusBar barStyle="light-content" backgroundColor={colors.background} />
      <MainScreenHeader backgroundColor="pageHeaderBackground" showAirPlay />
      <KsTopTabsWithContainer
        routes={routes}
        renderScene={({ route }) => drawTab(route.key)}
        onSelectTab={({ name }, index) =>
          segmentAnalyticsHelper().onNavigationLinkClick(name || routes[index]?.title || '')
        }
        scrollable
        swipeEnabled={false}
        keyboardDismissMode="none"
        handleAutoTabWidth={!isWide}
        tabStyleConfig="myHubTabConfig"
        tabContainerStyle={{
          justifyContent: isWide ? 'center' : 'flex-start',
          paddingHorizontal: spacings.msm,
          paddingVertical: spacings.xs,
        }}
      />
    </AppBackground>
  );
}
