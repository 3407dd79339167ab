import { StatusBar } from 'react-native';
import { AppBackground, DetailsTopBar, PageScrollView } from '../../application';
import { memoByTheme, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { useProfileImageBuilder } from '../../profile';
import type { ProfileRecord } from '../../types';
import { AccountProfileList } from './AccountProfileList';
import { useProfilesRefresh } from './use-profiles-refresh';

/** The account's profiles, each with the way to its details. */
export function ManageProfilesScreen() {
  const text = useText();
  const theme = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const { buildProfilePictureSync } = useProfileImageBuilder();
  const { refresh, isAwaited } = useProfilesRefresh();
  useFocusEffect(refresh);

  const editProfile = (profile: ProfileRecord) => {
    // The tile shows a name, which is nobody's business but the viewer's.
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute('', 'ProfileDetails');
    navigationSDK.navigate('ProfileDetails', { profile });
  };
  const addProfile = () => {
    segmentAnalyticsHelper().startProfile(false);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(
      text('profile.avatarSelection.addProfile'),
      'ProfileDetails',
      { isAddProfileScreen: true },
    );
    navigationSDK.navigate('ProfileDetails');
  };

  return (
    <AppBackground isSafeArea={false}>
      <StatusBar barStyle="light-content" translucent backgroundColor="transparent" />
      <DetailsTopBar
        title={text('profile.manageProfiles') || text('profile.profiles')}
        titleTextAlign="center"
        showTrailingActions={false}
      />
      <PageScrollView
        contentContainerStyle={[styles.profiles, { paddingBottom: insets.bottom }]}
        showsVerticalScrollIndicator={false}
      >
        <AccountProfileList
          isAwaited={isAwaited}
          profileVariant="profileAvatarStyle4"
          getPicture={(profile) => buildProfilePictureSync(profile)?.uri}
          customAddProfileStyleConfiguration={getAddProfileStyle(theme)}
          handleProfilePress={editProfile}
          handleCreateNewProfilePress={addProfile}
        />
      </PageScrollView>
    </AppBackground>
  );
}

const getAddProfileStyle = memoByTheme(({ selectDeviceType }) => ({
  avatarBorderFocusColor: 'text5' as const,
  titleStyle: {
    typographyToken: selectDeviceType({ Small: 'title.small' as const }, 'title.large' as const),
    textColorToken: 'highlight4' as const,
  },
  gap: selectDeviceType({ Small: 'xxs' as const }, 'xxxs' as const),
  // as wide as the profiles' pictures, and as far from its name
  ...(device.isTV && { enableFocusBorder: false, gap: 'sm' as const }),
}));

const useStyles = themedStyles(({ sizes }) => ({
  profiles: { paddingTop: sizes.xl, alignItems: 'center' },
}));
