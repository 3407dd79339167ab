import { useCallback, useEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, AppBar, ColumnScrollView, LoadingSpinner, PageTitle } from '../../application';
import { KsButton, memoByTheme, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { useRetrieveAndUpdateProfileImageUrl } from '../../profile';
import { hideSplash, useAppDispatch, useAppSelector } from '../../store';
import { ContactType, type ProfileRecord } from '../../types';
import { AccountProfileList } from './AccountProfileList';
import { AddChildrenCard } from './AddChildrenCard';
import { useProfilesRefresh } from './use-profiles-refresh';
import { useIsUltraCompact } from './use-ultra-compact';
import { watchAs } from './watch-as';

/** "Who's watching?" */
export function ProfileSelectionScreen({ route, navigation }: ScreenProps<'ProfileSelection'>) {
  const text = useText();
  const theme = useTheme();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isAlone = useAppSelector(({ user }) => user.profiles.length === 1);
  const isUltraCompact = useIsUltraCompact();
  const { retrieveAndUpdateProfileImageUrl } = useRetrieveAndUpdateProfileImageUrl();
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    dispatch(hideSplash());
  }, [dispatch]);

  // Whoever signs in or starts the application brings the profiles along.
  const isUpToDate = useRef(!route.params?.forceReload);
  const { refresh, isAwaited } = useProfilesRefresh();
  useFocusEffect(
    useCallback(() => {
      if (!isUpToDate.current) refresh();
      isUpToDate.current = false;
    }, [refresh]),
  );

  const selectProfile = async ({ contactID }: ProfileRecord) => {
    setIsLoading(true);
    const isWatching = await watchAs(contactID).catch(() => false);
    setIsLoading(false);
    // The session may have ended meanwhile, or a link may have led elsewhere.
    if (!navigation.isFocused()) return;
    if (!isWatching) {
      refresh();
      return;
    }
    // The tile shows a name, which is nobody's business but the viewer's.
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute('', 'HomeScreen');
    // What a link has asked for opens above that page by itself.
    navigationSDK.reset([{ name: 'Home' }]);
  };
  const addProfile = () => {
    segmentAnalyticsHelper().startProfile(false);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(
      text('profile.avatarSelection.addProfile'),
      'ProfileSelection',
    );
    navigationSDK.navigate('ProfileDetails');
  };
  const addChild = () => {
    segmentAnalyticsHelper().startProfile(true);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute('', 'ProfileDetails', { isAddProfileScreen: true });
    navigationSDK.navigate('ProfileDetails', { profile: { contactType: ContactType.KIDS }, addKidsShortcut: true });
  };
  const manageProfiles = () => {
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('profile.manageProfiles'), 'ManageProfiles');
    navigationSDK.navigate('ManageProfiles');
  };

  const manageButton = (
    <View style={styles.manage}>
      <KsButton
        styleKey="primary2"
        variant="filled"
        radiusToken="md"
        textSizeToken="msm"
        letterSpacing={0.9}
        textTransformStyle="uppercase"
        justifyContent="center"
        text={text('profile.manageProfiles')}
        onPress={manageProfiles}
      />
    </View>
  );
  const isPhone = theme.selectDeviceType({ Small: true }, false);
  return (
    <AppBackground>
      <LoadingSpinner isLoading={isLoading} />
      <AppBar canGoBackOverride={false} />
      <ColumnScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
          {text('profile.avatarSelection.title')}
        </PageTitle>
        <View style={styles.profiles}>
          <AccountProfileList
            isAwaited={isAwaited}
            isUltraCompact={isUltraCompact}
            profileVariant="profileAvatarStyle2"
            hasTVPreferredFocus
            getPicture={retrieveAndUpdateProfileImageUrl}
            customAddProfileStyleConfiguration={getAddProfileStyle(theme)}
            handleProfilePress={selectProfile}
            handleCreateNewProfilePress={addProfile}
          />
        </View>
        {isAlone && (
          <View style={styles.children}>
            <AddChildrenCard onPress={addChild} />
          </View>
        )}
        {!isPhone && manageButton}
      </ColumnScrollView>
      {isPhone && manageButton}
    </AppBackground>
  );
}

const getAddProfileStyle = memoByTheme(({ molecules, selectDeviceType }) => {
  if (device.isTV) return undefined; // its own look shows where the focus is
  const { titleStyle, gap, avatarBorderFocusFactor } = molecules.profileAvatar?.profileAvatarStyle2 ?? {};
  return {
    // Stands among the profiles, so it shares their measures and letters.
    enableFocusBorder: true,
    ...{ titleStyle, gap, avatarBorderFocusFactor },
    ...selectDeviceType<object>(
      { Small: { avatarBorderFocusColor: 'text5' }, Large: {} },
      { avatarBorderFocusColor: 'whiteAlpha25', avatarBorderWidth: 1 },
    ),
  };
});

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  content: selectDeviceType<ViewStyle>(
    { Small: { paddingTop: spacings.xs, gap: spacings.xs } },
    { width: '60%', alignSelf: 'center', paddingTop: '6%', gap: scale(48) },
  ),
  profiles: { alignItems: 'center', marginTop: selectDeviceType({ Small: scale(20) }, 0) },
  children: { marginHorizontal: spacings.msm, marginTop: selectDeviceType({ Small: spacings.xxxl }, 0) },
  manage: {
    alignItems: selectDeviceType<ViewStyle['alignItems']>({ Large: 'center' }, 'stretch'),
    marginHorizontal: spacings.msm,
    marginBottom: device.system === 'ios' ? spacings.xxs : spacings.lg,
  },
}));
