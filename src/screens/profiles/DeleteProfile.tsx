import { useRef, useState } from 'react';
import { StatusBar, View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, PageScrollView, SECONDARY_BUTTON, WIDE_SCREEN_INSET } from '../../application';
import {
  KsButton,
  KsProfileAvatar,
  Text,
  type TextProps,
  themedStyles,
  useKsSafeAreaInsets,
  useTheme,
} from '../../components';
import { type TextPath, useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { useEditProfile } from '../../profile';
import { store } from '../../store';
import { trimLines } from '../../utils';
import { dropProfile } from './profile-change';
import { refreshProfiles } from './use-profiles-refresh';

const AVATAR_SIZE = 110;

/** Asks before a profile is deleted. */
export function DeleteProfile({ route, navigation }: ScreenProps<'ProfileDelete'>) {
  const { profile } = route.params;
  const { contactID, firstName = '', picUrl } = profile;
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const { onDeleteProfile } = useEditProfile(profile);
  const isBusy = useRef(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const isPhone = selectDeviceType({ Small: true }, false);
  const sides = isPhone ? undefined : { marginHorizontal: WIDE_SCREEN_INSET };

  const backToProfiles = () => navigation.popTo('ManageProfiles');
  const confirmDeletion = () => {
    segmentAnalyticsHelper().deleteProfile();
    const wasWatching = store.getState().user.selectedProfile?.contactID === contactID;
    dropProfile(contactID);
    const chooseAnother = () => navigationSDK.reset([{ name: 'ProfileSelection', params: { forceReload: true } }]);
    if (navigation.isFocused()) {
      navigation.replace('Success', {
        message: text('profile.deleteProfileSuccessfully'),
        onwardFlow: wasWatching ? chooseAnother : backToProfiles,
      });
    } else if (wasWatching) chooseAnother();
    else refreshProfiles();
  };
  const explainFailure = (errorCode: string, errorMessage: string) => {
    // Whoever has gone back meanwhile sees that the profile is still there.
    if (!navigation.isFocused()) return;
    navigationSDK.navigate('ErrorScreen', {
      title: text('profile.deleteProfileErrorTitle'),
      description:
        (errorCode && text(`profile.${errorCode}` as TextPath)) ||
        errorMessage ||
        text('login.otpDefaultErrorAlternative'),
      primaryButtonText: text('event.wexa.goBack'),
      onPrimaryButtonPress: backToProfiles,
    });
  };
  const remove = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsDeleting(true);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('profile.edit.deleteTitle'), 'ProfileDelete');
    await onDeleteProfile(confirmDeletion, explainFailure);
    isBusy.current = false;
    setIsDeleting(false);
  };
  const cancel = () => {
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('common.cancel').toUpperCase(), 'ProfileDetails');
    navigation.goBack();
  };

  const [warningLook, nameLook] = selectDeviceType<[TextProps, TextProps]>(
    {
      Medium: [{ typographyToken: 'body.medium' }, { typographyToken: 'body.medium' }],
      Large: [{ typographyToken: 'body.medium' }, { typographyToken: 'body.medium' }],
    },
    [{ typographyToken: 'title.small' }, { typographyToken: 'title.xLarge' }],
  );
  const button = {
    variant: 'filled',
    radiusToken: 'md',
    letterSpacing: 0.9,
    textSizeToken: 'msm',
    textTransformStyle: 'uppercase',
    disabled: isDeleting,
  } as const;
  return (
    <AppBackground isSafeArea={false}>
      <StatusBar barStyle="light-content" translucent backgroundColor="transparent" />
      <DetailsTopBar title={text('profile.edit.deleteTitle')} titleTextAlign="center" showTrailingActions={false} />
      <PageScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + (styles.page.paddingBottom as number) }]}
      >
        <View style={styles.question}>
          <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center" style={styles.text}>
            {trimLines(text('profile.deleteProfileAlt'))}
          </Text>
          <KsProfileAvatar
            styleKey="profileAvatarStyle4"
            avatar={picUrl ? { uri: picUrl } : undefined}
            avatarSize={scale(AVATAR_SIZE)}
            title={firstName}
            onPress={() => navigation.goBack()}
          />
          <Text
            textAlign="center"
            {...nameLook}
            textColorToken="highlight4"
            textSizeToken="sm"
            style={[styles.text, sides]}
          >
            <Text {...warningLook} textColorToken="redVar2">
              {text('common.warning').toUpperCase()}
            </Text>
            {` - ${text('profile.deleteProfileWarning', { name: firstName })}`}
          </Text>
        </View>
        <View style={[styles.buttons, sides]}>
          <KsButton
            {...button}
            styleKey="primary"
            backgroundColorToken="redVar2"
            text={text('profile.edit.deleteTitle')}
            onPress={remove}
          />
          <KsButton {...button} styleKey={SECONDARY_BUTTON} text={text('common.cancel')} onPress={cancel} />
        </View>
      </PageScrollView>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  page: { flexGrow: 1, paddingTop: spacings.xl, paddingBottom: spacings.lg ?? 0 },
  question: {
    alignItems: 'center',
    gap: scale(46),
    ...selectDeviceType<ViewStyle>({ Small: { flexGrow: 1 } }, {}),
  },
  text: { paddingHorizontal: spacings.msm },
  buttons: {
    gap: spacings.sm,
    ...selectDeviceType<ViewStyle>(
      { Small: { marginTop: scale(56), marginHorizontal: spacings.msm } },
      { marginTop: scale(20) },
    ),
  },
}));
