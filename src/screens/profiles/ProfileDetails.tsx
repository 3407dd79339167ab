import { useEffect, useState } from 'react';
import { Keyboard, StatusBar, View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  DetailsTopBar,
  FormScrollView,
  InputErrorBadge,
  LoadingSpinner,
  WIDE_SCREEN_INSET,
} from '../../application';
import {
  KsProfileAttributeCard,
  KsProfileAvatar,
  KsSettingsCard,
  KsTag,
  Text,
  themedStyles,
  useTheme,
} from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { type ProfileFields, segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { useGenderSelection } from '../../profile';
import { getDisplayValueForGender, getGenderOptions, store } from '../../store';
import { ContactType, type ProfileRecord } from '../../types';
import { withSecureScreen } from '../../utils';
import { AgeGroupCard } from './AgeGroupCard';
import { ButtonsContainer } from './ButtonsContainer';
import { FieldError } from './FieldError';
import { ProfileSelect } from './ProfileSelect';
import { useProfileForm } from './use-profile-form';
import { refreshProfiles } from './use-profiles-refresh';

const AVATAR_SIZE = 110;
const ADULTS: readonly string[] = [ContactType.REGULAR, ContactType.MAIN];

function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsVisible(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isVisible;
}

/** Makes a profile, or changes one. */
function ProfileDetailsForm({ route, navigation }: ScreenProps<'ProfileDetails'>) {
  const { profile: given, addKidsShortcut = false } = route.params ?? {};
  // A browser's way forward opens the form again with the record as it was the first time.
  const [profile] = useState(
    () => store.getState().user.profiles.find(({ contactID }) => contactID === given?.contactID) ?? given,
  );
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const form = useProfileForm(profile, addKidsShortcut, () => {
    if (navigation.isFocused()) navigation.goBack();
    else refreshProfiles();
  });
  const { fields, errors, isNew, isAccountOwner, contactType, isKidsOpen } = form;
  const { onGenderPress } = useGenderSelection(getGenderOptions());
  const isKeyboardVisible = useIsKeyboardVisible();
  const isPhone = selectDeviceType({ Small: true }, false);

  useEffect(() => segmentAnalyticsHelper().startProfile(addKidsShortcut), [addKidsShortcut]);

  const reportPress = (label: string, target?: string) =>
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(label, target);
  const choosePicture = () => {
    reportPress(text('profile.edit.name'), 'ProfileDetails');
    navigationSDK.navigate('ProfilePicture', {
      selectedAvatarUrl: form.picUrl,
      onProfilePictureSelected: form.setPicUrl,
    });
  };
  const save = () => {
    const label = isNew ? text('profile.avatarSelection.addProfile') : text('profile.edit.saveProfile');
    reportPress(label, 'ManageProfiles');
    void form.save();
  };
  const openDeletion = () => {
    reportPress(text('profile.edit.deleteTitle'), 'ProfileDelete');
    navigationSDK.navigate('ProfileDelete', { profile: profile as ProfileRecord });
  };

  const field = (name: keyof ProfileFields, title: string, placeholder: string) => (
    <View style={styles.entry}>
      <KsProfileAttributeCard
        styleKey="profileAttributeCard4"
        title={title}
        placeholder={placeholder}
        keyboardType={name === 'birthYear' ? 'numeric' : 'default'}
        value={fields[name]}
        error={errors[name]}
        onChangeText={(value) => form.updateField(name, value)}
        onBlur={() => form.validateField(name)}
      />
      <FieldError error={errors[name]} />
    </View>
  );
  const ageOptions = [
    { value: ContactType.PRESCHOOL, displayTitle: text('profile.ageSelection.preschoolSelection') },
    { value: ContactType.KIDS, displayTitle: text('profile.ageSelection.kidsSelection') },
  ].map((option) => ({ ...option, isSelected: option.value === contactType }));

  const isPinned = isPhone && !isKeyboardVisible;
  const buttons = (
    <>
      {/* Beside the button that was pressed, wherever the form has been scrolled to. */}
      {form.failure ? <InputErrorBadge errorMessage={form.failure} style={styles.failure} /> : null}
      <ButtonsContainer
        onSave={save}
        onDelete={openDeletion}
        showDelete={!isNew && !isAccountOwner}
        isOnboarding={isNew}
        isSaving={form.isSaving}
        showGradient={isPinned && isKidsOpen}
        isInsideScrollView={!isPinned}
      />
    </>
  );
  return (
    <AppBackground isSafeArea={false}>
      <StatusBar barStyle="light-content" translucent backgroundColor="transparent" />
      <DetailsTopBar
        title={text(isNew ? 'profile.avatarSelection.addProfile' : 'profile.edit.title')}
        titleTextAlign="center"
        showTrailingActions={false}
      />
      <FormScrollView
        contentContainerStyle={[styles.form, !isPhone && { marginHorizontal: WIDE_SCREEN_INSET }]}
        footer={isPinned && buttons}
      >
        {isAccountOwner ? (
          <KsTag
            text={text('profile.edit.subtitle')}
            typography="label.medium"
            textTransformStyle="uppercase"
            textColor="highlight4"
            backgroundColor="primary"
            padding={['xxs', 'sm']}
            radius={['full']}
          />
        ) : null}
        {form.picUrl ? (
          <KsProfileAvatar
            styleKey="profileAvatarStyle4"
            avatar={{ uri: form.picUrl }}
            avatarSize={scale(AVATAR_SIZE)}
            accessibilityLabel={text('profile.profilePicture')}
            onPress={choosePicture}
          />
        ) : null}
        {field('firstName', text('profile.edit.name'), text('profile.editAttributeStrings.firstName.placeholder'))}
        {isAccountOwner
          ? field('lastName', text('profile.edit.lastName'), text('profile.editAttributeStrings.lastName.placeholder'))
          : null}
        {field('birthYear', text('profile.editAttributeStrings.birthYear.title'), 'YYYY')}
        <View style={styles.entry}>
          <Text typographyToken="title.xLarge" textColorToken="text8">
            {text('profile.genderSelection.title')}
          </Text>
          <ProfileSelect
            title={text('profile.genderSelection.title')}
            placeholder={text('profile.edit.gender')}
            value={getDisplayValueForGender(fields.gender)}
            options={getGenderOptions().map(({ value, displayValue }) => ({
              value,
              displayTitle: displayValue,
              isSelected: value === fields.gender,
            }))}
            error={errors.gender}
            onChoose={(value) => {
              form.updateField('gender', value);
              onGenderPress(value);
            }}
          />
        </View>
        {isAccountOwner ? null : (
          <View style={styles.wide}>
            <KsSettingsCard
              styleKey="settingsCard2"
              title={text('profile.edit.makeItKids')}
              toggle={isKidsOpen}
              onToggle={form.toggleKids}
            />
          </View>
        )}
        {isKidsOpen ? (
          <AgeGroupCard
            selectComponent={
              <ProfileSelect
                title={text('profile.ageSelection.allowedShows')}
                placeholder={text('profile.ageSelection.allowedShows')}
                value={ageOptions.find(({ isSelected }) => isSelected)?.displayTitle}
                options={ageOptions}
                error={ADULTS.includes(contactType) ? errors.profileType : undefined}
                onChoose={form.setContactType}
              />
            }
            showPG={contactType === ContactType.KIDS}
            pgState={form.isPGAllowed}
            onEnablePGToggle={form.setIsPGAllowed}
          />
        ) : null}
        {isPinned ? null : buttons}
      </FormScrollView>
      <LoadingSpinner isLoading={form.isSaving} />
    </AppBackground>
  );
}

const useStyles = themedStyles(({ selectDeviceType, sizes, spacings }) => ({
  form: {
    gap: spacings.ml,
    alignItems: 'center',
    paddingVertical: spacings.ml,
    ...selectDeviceType<ViewStyle>({ Small: { paddingHorizontal: sizes.msm } }, {}),
  },
  wide: { width: '100%' },
  // as a field and its name
  entry: { width: '100%', gap: device.isTV ? sizes.xs : sizes.xxxs },
  failure: { alignSelf: 'center', marginTop: spacings.xs },
}));

export const ProfileDetails = withSecureScreen(ProfileDetailsForm, {
  clearDataOnInactive: false,
  blockInteraction: true,
  enabled: true,
});
