import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  CrossFade,
  DetailsTopBar,
  FormScrollView,
  InfoCard,
  LoadingSpinner,
  SECONDARY_BUTTON,
} from '../../application';
import { KsButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { useWexaOTPAuthentication } from '../../overrides';
import { leavesKeyboard } from '../../platform/attention';
import { Pressable } from '../../platform/focus';
import { store, useAppSelector } from '../../store';
import { OTPRequestContext, UserType } from '../../types';
import { withSecureScreen } from '../../utils';
import { SentCodeField } from '../sign-in/SentCodeField';
import { useSentCode } from '../sign-in/use-sent-code';
import { deleteAccount } from './delete-account';

/** Only a one-off token is wanted: nobody signs in anew. */
const TOKEN_ONLY = { isGenerateJWT: false, isGenerateToken: true, canCreateAccount: false, checkDeviceLimit: false };

/** Makes sure, by a code sent to the account's address, that its owner deletes it. */
function DeleteAccountOtp({ navigation }: ScreenProps<'DeleteAccountOtpScreen'>) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const email = useAppSelector(({ user }) => user.userAccount?.email) ?? '';
  const { createOTP, confirmOTP } = useWexaOTPAuthentication();
  const sentCode = useSentCode({ email, createOTP });
  const { otp, setErrorMessage, refuseCode } = sentCode;
  const [isLoading, setIsLoading] = useState(false);
  const isConfirming = useRef(false);
  const [isDeleting, setIsDeleting] = useState(false);
  // What is being deleted can't be kept by going back. The end of the session leads away all the same.
  usePreventRemove(isDeleting, ({ data }) => {
    if (store.getState().user.userType !== UserType.Authenticated) navigation.dispatch(data.action);
  });
  const isPhone = selectDeviceType({ Small: true }, false);

  const confirm = async () => {
    if (isConfirming.current) return;
    isConfirming.current = true;
    setIsLoading(true);
    const result = await confirmOTP({
      otp,
      email,
      otpRequestContext: OTPRequestContext.VERIFY_OTP,
      extraParams: TOKEN_ONLY,
    });
    // Whoever has left the page meanwhile has changed their mind.
    const isWanted = result.success && navigation.isFocused();
    setIsDeleting(isWanted);
    if (isWanted) Keyboard.dismiss();
    const isDeleted = isWanted && (await deleteAccount(result.data?.token ?? ''));
    setIsDeleting(false);
    // The code is used up. Another try needs a new one, which the page tells of.
    const isReplaced = isWanted && !isDeleted && (await sentCode.resend());
    setIsLoading(false);
    isConfirming.current = isDeleted;
    if (isReplaced) setErrorMessage(text('login.otpDefaultErrorAlternative'));
    else if (!result.success) refuseCode(result);
  };

  const buttons = (
    <View {...leavesKeyboard} style={[styles.buttons, isPhone && { paddingBottom: insets.bottom }]}>
      <KsButton
        styleKey="primary"
        variant="filled"
        radiusToken="md"
        backgroundColorToken="highlight2"
        textTransformStyle="uppercase"
        text={text('deleteAccount.deleteOtpConfirm')}
        onPress={confirm}
      />
      <KsButton
        styleKey={SECONDARY_BUTTON}
        variant="filled"
        radiusToken="md"
        textSizeToken="sm"
        textTransformStyle="uppercase"
        text={text('deleteAccount.deleteOtpReject')}
        onPress={navigationSDK.goBack}
      />
    </View>
  );
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('deleteAccount.title')} titleTextAlign="center" showTrailingActions={false} />
      <FormScrollView contentContainerStyle={styles.page} footer={isPhone && buttons}>
        <View style={styles.texts}>
          <Text typographyToken="display.small" textColorToken="text1" textAlign="center">
            {text(sentCode.isMissing ? 'login.activationCodeTitle' : 'login.otpCodeWexa')}
          </Text>
          <Text typographyToken="body.medium" textColorToken="text1" textAlign="center">
            {sentCode.isMissing ? email : text('deleteAccount.deleteAccountOtpDescription', { email })}
          </Text>
        </View>
        <SentCodeField
          sentCode={sentCode}
          onSubmit={confirm}
          separation={selectDeviceType({ Small: 'xxs' }, 'size10')}
          type="display.medium"
          color="highlight4"
          defaultBackgroundColor="backgroundAlpha10"
          borderColor="selection5"
          focusedBorderColor="whiteAlpha60"
          focusedBorderWidthToken="sm"
        />
        <CrossFade
          isSecond={sentCode.isNoticeShown}
          first={
            <View {...leavesKeyboard} style={styles.resend}>
              <Text typographyToken="body.medium" textColorToken="primaryLight1">
                {text('deleteAccount.deleteAccountDidntGetACode')}
              </Text>
              <Pressable role="button" disabled={sentCode.isResending} onPress={sentCode.resend}>
                <Text typographyToken="body.medium" textColorToken="primaryLight1" style={styles.link}>
                  {text('login.otpCodeWexaResend')}
                </Text>
              </Pressable>
            </View>
          }
          second={<InfoCard email={email} deleteOtpMsg={text('deleteAccount.deleteOtpCodeNotFound')} />}
        />
        {isPhone ? null : buttons}
      </FormScrollView>
      <LoadingSpinner isLoading={isLoading} />
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  page: {
    gap: spacings.ml,
    paddingHorizontal: spacings.msm,
    paddingTop: spacings.ml,
    ...selectDeviceType<ViewStyle>({ Small: {} }, { width: '60%', alignSelf: 'center', paddingHorizontal: 0 }),
  },
  texts: { gap: spacings.sm },
  resend: { flexDirection: 'row', justifyContent: 'center', gap: spacings.xxs },
  link: { textDecorationLine: 'underline' },
  buttons: {
    gap: spacings.sm,
    ...selectDeviceType<ViewStyle>(
      { Small: { marginHorizontal: spacings.msm, marginVertical: spacings.sm } },
      { marginTop: scale(48) },
    ),
  },
}));

export const DeleteAccountOtpScreen = withSecureScreen(DeleteAccountOtp, {
  clearDataOnInactive: false,
  blockInteraction: true,
  enabled: true,
});
