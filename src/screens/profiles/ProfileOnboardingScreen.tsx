import { View } from 'react-native';
import { AppBackground, ColumnScrollView, DetailsTopBar, getColumn, PageTitle } from '../../application';
import { KsButton, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { KsProfileList, useProfileImageBuilder } from '../../profile';
import { useAppSelector } from '../../store';
import { ContactType } from '../../types';
import { sortProfilesByCreatedAt } from '../../utils';
import { AddChildrenCard } from './AddChildrenCard';
import { MAX_PROFILES } from './profile-list-config';
import { useProfilesRefresh } from './use-profiles-refresh';

/** "Who else is watching?" */
export function ProfileOnboardingScreen() {
  const text = useText();
  const { scale, sizes } = useTheme();
  const styles = useStyles();
  const profiles = useAppSelector(({ user }) => user.profiles);
  const { buildProfilePictureSync } = useProfileImageBuilder();
  const { refresh } = useProfilesRefresh();
  useFocusEffect(refresh);
  const isAlone = profiles.length === 1;

  const addProfile = () => {
    segmentAnalyticsHelper().startProfile(false);
    navigationSDK.navigate('ProfileDetails');
  };
  return (
    <AppBackground>
      <DetailsTopBar showTrailingActions />
      <ColumnScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <View style={styles.texts}>
          <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {text('signup.profileSelect')}
          </PageTitle>
          <Text typographyToken="body.medium" textColorToken="text6" textAlign="center">
            {text('signup.profileSelectMessage')}
          </Text>
        </View>
        <KsProfileList
          data={sortProfilesByCreatedAt(profiles)}
          profileVariant="profileAvatarStyle2"
          avatarSize={110}
          columns={2}
          columnSpacing={scale(35)}
          itemSpacing={sizes.md}
          listHorizontalPaddingOffset={[scale(40), scale(40)]}
          autoWidth={false}
          centerContent
          centerGrid
          handleNewProfile={profiles.length < MAX_PROFILES}
          renderAddProfileInsideList
          addProfileString={text('profile.avatarSelection.addProfile')}
          addIconName="ic_plus_alt"
          addIconSize={50}
          addProfileVariant="profileAvatarStyle3"
          buildProfilePicture={(profile) =>
            buildProfilePictureSync(profile as Parameters<typeof buildProfilePictureSync>[0])
          }
          handleCreateNewProfilePress={addProfile}
        />
        {isAlone ? (
          <AddChildrenCard
            onPress={() => navigationSDK.navigate('ProfileDetails', { profile: { contactType: ContactType.KIDS } })}
          />
        ) : null}
      </ColumnScrollView>
      <View style={styles.button}>
        <KsButton
          styleKey="primary"
          variant="filled"
          radiusToken="xs"
          text={text(isAlone ? 'signup.skipForNow' : 'signup.continue')}
          onPress={() => navigationSDK.navigate('ProfileSelection')}
        />
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, sizes, spacings }) => ({
  page: { gap: sizes.lg, padding: spacings.msm },
  texts: { gap: sizes.sm, alignItems: 'center' },
  button: { ...getColumn(scale), paddingHorizontal: spacings.xxs, paddingBottom: spacings.sm },
}));
