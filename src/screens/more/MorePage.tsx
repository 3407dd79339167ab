import { useCallback, useRef, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { AppBackground, ColumnScrollView, LoadingSpinner, MainScreenHeader, usePageName } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { followSession, useAppSelector } from '../../store';
import { ContactType, type ProfileRecord } from '../../types';
import { useProfilesRefresh } from '../profiles/use-profiles-refresh';
import { watchAs } from '../profiles/watch-as';
import { MoreMenu } from './MoreMenu';
import { MoreProfiles } from './MoreProfiles';

const GAP = 24;
/** Televisions may cut off the edges of the picture. */
const TOP = device.isTV ? 60 : GAP;
/** Those who may change the account: its owner and other adults. */
const ADULTS: readonly (string | undefined)[] = [ContactType.MAIN, ContactType.REGULAR];

const getRouteName = () => navigationSDK.getCurrentRoute()?.name ?? 'More';

/** Who's watching, and what else there is to set. */
export function MorePage() {
  const text = useText();
  usePageName(text('home.more'));
  const { scale, selectDeviceType } = useTheme();
  const selected = useAppSelector(({ user }) => user.selectedProfile);
  const isAdult = ADULTS.includes(selected?.contactType);
  const [isLoading, setIsLoading] = useState(false);

  // A switch of profile brings the others along.
  const isUpToDate = useRef(false);
  const { refresh, isAwaited } = useProfilesRefresh();
  useFocusEffect(
    useCallback(() => {
      if (!isUpToDate.current) refresh();
      isUpToDate.current = false;
    }, [refresh]),
  );

  const switchProfile = async (profile?: ProfileRecord) => {
    if (!profile || profile.contactID === selected?.contactID) return;
    isUpToDate.current = true;
    setIsLoading(true);
    const isSameSession = followSession();
    const isWatching = await watchAs(profile.contactID).catch(() => false);
    setIsLoading(false);
    if (!isSameSession()) return; // the viewer has been led to the sign-in page
    if (!isWatching) {
      isUpToDate.current = false;
      refresh();
      return;
    }
    segmentAnalyticsHelper().switchProfile();
    // The tile shows a name, which is nobody's business but the viewer's.
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute('', getRouteName());
    navigationSDK.reset([{ name: 'Home' }]);
  };
  const handleCreateNewProfilePress = () => {
    segmentAnalyticsHelper().startProfile(false);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('profile.avatarSelection.addProfile'), getRouteName());
    navigationSDK.navigate('ProfileDetails');
  };
  return (
    <AppBackground variant={device.isTV ? 'transparent' : 'image'} isSafeArea={false}>
      <StatusBar barStyle="light-content" backgroundColor="transparent" />
      {/* a television has its menu for all that */}
      {!device.isTV && (
        <MainScreenHeader
          showAirPlay
          iconBackgroundColor={selectDeviceType({ Medium: 'backgroundAlpha30', Large: 'backgroundAlpha30' }, undefined)}
        />
      )}
      <ColumnScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: scale(GAP), paddingTop: scale(TOP), paddingBottom: scale(GAP) }}
      >
        <MoreProfiles
          canAdd={isAdult && !isAwaited}
          onPressProfile={switchProfile}
          onPressAdd={handleCreateNewProfilePress}
        />
        {isAdult && <MoreMenu />}
      </ColumnScrollView>
      {isLoading && (
        <View style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1 }}>
          <LoadingSpinner isLoading />
        </View>
      )}
    </AppBackground>
  );
}
