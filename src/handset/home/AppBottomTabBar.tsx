/*
 * Draws the bar of the main tabs and turns a press into navigation. The tabs come from the
 * selected profile, and the navigator's state says which one is current. A press starts the report
 * and navigates at once, without waiting for analytics. Pressing the home tab while it is current
 * sends parameters that take the home page back to its start.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { type BottomTab, KsBottomTabBar, KsImage, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { toHomeScreen } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { useProfileImageBuilder } from '../../profile';
import { categoriesIcons, getTabRoutes, homeIcons, liveIcons, TabRouteNames, tickIcons } from '../../screens';
import { useAppSelector } from '../../store';

/**
 * Needs an entry for each name that `getTabRoutes` can return, because the text is read from it
 * without a check.
 */
const TABS = {
  [TabRouteNames.HOME_BOTTOM_NAVIGATION]: { text: 'home.home', ...homeIcons },
  [TabRouteNames.MY_HUB]: { text: 'home.myList', ...tickIcons },
  [TabRouteNames.CATEGORIES]: { text: 'home.categories', ...categoriesIcons },
  [TabRouteNames.CHANNELS]: { text: 'home.channels', ...liveIcons },
  // shows the profile's picture
  [TabRouteNames.MORE]: { text: 'home.more' },
} as const;

const PICTURE_SIDE = 32;
const TAB_MIN_WIDTH = 70;

/**
 * Names all four keys with undefined instead of being an empty object, so the update mentions each
 * of them.
 */
const NO_STOREFRONT = { tabID: undefined, tabName: undefined, storefrontID: undefined, storefrontName: undefined };

/** Reports in the background: a viewer who changes tabs doesn't wait for it. */
async function reportTabChange({ name, text }: BottomTab) {
  // The update is awaited so that the event below is reported after it. Its failure is swallowed,
  // since the event should go out all the same. For the home tab the storefront attributes are
  // left alone.
  if (name !== TabRouteNames.HOME_BOTTOM_NAVIGATION) {
    await KsAnalyticsInstance.updateGroupAttributes('storefront', NO_STOREFRONT).catch(() => undefined);
  }
  void KsAnalyticsInstance.reportEvent('MENU_TAB_CHANGE');
  if (text) segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text, name);
}

/** The viewer's own picture, which leads to the profiles. */
function ProfilePicture() {
  const { scale } = useTheme();
  const profile = useAppSelector(({ user }) => user.selectedProfile);
  const { buildProfilePictureSync } = useProfileImageBuilder();
  // a profile without a picture gets one as soon as there are some to choose from
  useAppSelector(({ profileAvatars }) => profileAvatars.config);
  // Half of this as the corner radius makes the picture a circle: a side of 32 gives a radius of
  // 16.
  const side = scale(PICTURE_SIDE);
  // The key is the picture's address, so another picture mounts a new image instead of changing
  // the old one.
  return (
    <KsImage
      key={profile?.picUrl}
      source={buildProfilePictureSync(profile)?.uri}
      width={side}
      height={side}
      style={{ borderRadius: side / 2 }}
    />
  );
}

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/** The bar of the main tabs. */
export const AppBottomTabBar = memo(function AppBottomTabBar({ state, navigation }: Props) {
  const text = useText();
  const { scale, selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const isShown = useAppSelector(({ browse }) => browse.showAppBottomTabs);
  const profile = useAppSelector(({ user }) => user.selectedProfile);
  // `BottomTabs` builds its screens from the same function and the same profile. That keeps a
  // position in this list equal to a position in `state.routes`, which the comparison with
  // `state.index` relies on.
  const routes = getTabRoutes(profile);
  const tabs = useMemo(
    () => routes.map((name) => ({ ...TABS[name], name, text: text(TABS[name].text) })),
    [routes, text],
  );
  // Has to stay below the hooks: they must run in the same order on every render, also while the
  // bar is hidden.
  if (!isShown) return null;

  const press = (tab: BottomTab, index: number) => {
    void reportTabChange(tab);
    // With home at index 0, a press there while `state.index` is 0 sends the reset parameters.
    // From index 2 the same press passes none, so the home page shows up as it was left.
    const isHomeAgain = tab.name === TabRouteNames.HOME_BOTTOM_NAVIGATION && index === state.index;
    navigation.dispatch(
      CommonActions.navigate(tab.name, isHomeAgain ? toHomeScreen({ resetStack: true }).params : undefined),
    );
  };
  // On iOS the space comes from the theme, and only on small devices. Elsewhere it is the safe
  // area's bottom inset.
  const bottomSpace = device.system === 'ios' ? selectDeviceType({ Small: spacings.msm }, 0) : insets.bottom;
  return (
    <KsBottomTabBar
      tabs={tabs}
      currentIndex={state.index}
      onSelectTab={press}
      renderCustomTabImage={(_, name) => (name === TabRouteNames.MORE ? <ProfilePicture /> : null)}
      style={{ marginBottom: bottomSpace }}
      tabItemViewStyle={{ minWidth: scale(TAB_MIN_WIDTH) }}
    />
  );
});
