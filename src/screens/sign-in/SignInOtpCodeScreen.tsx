/*
 * Confirms an e-mailed code, to sign in or to finish a sign-up. The hook useSentCode holds the
 * code, its sending and its errors; this screen adds the confirmation, which ends on the next
 * page, in a refusal at the field or in the prompt about devices. Confirmation and unmounting
 * share the isConfirming ref: it lets one check run at a time and tells whether leaving has to log
 * out.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import type { ScreenProps } from '../../application';
import { CrossFade, FormKeyboardTemplate, InfoCard } from '../../application';
import { KsButton, Text, themedStyles, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { type DeviceManagementDetails, navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper, useWexaOTPAuthentication } from '../../overrides';
import { leavesKeyboard } from '../../platform/attention';
import { store, updateAppConfigFailureReason } from '../../store';
import { OTPRequestContext } from '../../types';
import { withSecureScreen } from '../../utils';
import { DeviceLimitPrompt, type DeviceLimitPromptHandle } from './DeviceLimitPrompt';
import { HelpButton } from './HelpButton';
import { forgetEarlierEmail, keepLastEmail } from './last-email';
import { SentCodeField } from './SentCodeField';
import { useSentCode } from './use-sent-code';

const FOCUS_DELAY_MS = 100;
/**
 * The one refusal that opens the prompt and puts the keyboard away. Others leave the viewer
 * typing.
 */
const DEVICE_LIMIT = 'eV2143';

/** Takes the code that was e-mailed to the viewer. The right one signs in; at the end of a sign-up it creates the account. */
function SignInOtpCode({ route }: ScreenProps<'SignInOtpCode'>) {
  // The defaults fit a plain sign-in. Only the sign-up form passes typed, and with it that form is
  // kept as a page below this one.
  const { email, isSignup = false, confirmOtpPayload = {}, typed } = route.params;
  const text = useText();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const { createOTP, confirmOTP } = useWexaOTPAuthentication();
  const sentCode = useSentCode({ email, createOTP, knownNoticeEnd: route.params.noticeEnd });
  // The effect below stores noticeEnd with the pages, so each change of it registers them anew.
  // After a reload it's the knownNoticeEnd: any number, even 0, means that a code was sent
  // already, while undefined lets the hook send one.
  const { otp, refuseCode, noticeEnd } = sentCode;
  // A phone's browser forgets the page while its viewer reads the mail.
  useEffect(
    () =>
      navigationSDK.keepPages([
        { name: 'LoginEmail', params: { email } },
        ...(typed ? [{ name: 'SignupDetails', params: { email, typed } } as const] : []),
        { name: 'SignInOtpCode', params: { ...route.params, noticeEnd } },
      ]),
    [email, typed, route.params, noticeEnd],
  );
  const [isLoading, setIsLoading] = useState(false);
  // A ref rather than state, because a second call within the same render must see the change, and
  // so must the cleanup below, which was created at the first render.
  const isConfirming = useRef(false);
  const prompt = useRef<DeviceLimitPromptHandle>(null);
  // Whoever leaves while the code is being checked is signed in neither by the answer nor by what has come of it already.
  useEffect(
    () => () => {
      if (isConfirming.current) void appController.logout(false);
    },
    [],
  );

  const [hasFocus, setHasFocus] = useState(false);
  useFocusEffect(
    useCallback(() => {
      // Losing the focus before the delay is over cancels the timer: someone who leaves after 60
      // ms never sets hasFocus.
      const timer = setTimeout(() => setHasFocus(true), FOCUS_DELAY_MS);
      return () => {
        clearTimeout(timer);
        setHasFocus(false);
      };
    }, []),
  );

  const goOn = () => {
    store.dispatch(updateAppConfigFailureReason());
    const target = isSignup ? 'OnboardingContentPreferenceSelector' : 'ProfileSelection';
    const buttonText = text(isSignup ? 'login.continue' : 'login.loginButtonWexaHandset');
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, target);
    // Neither write is awaited, and both catch their own failures, so storage can't hold up the
    // way on. The earlier address has to go because readLastEmail prefers it to the one kept here.
    void keepLastEmail(email);
    void forgetEarlierEmail();
    // Replaces the pages instead of adding one, so going back doesn't lead to a used code. After a
    // plain sign-in without a payload, userDetails is {}.
    navigationSDK.reset([{ name: target, params: { userDetails: confirmOtpPayload } }]);
  };
  const confirm = async () => {
    // The field's onSubmit and the button both come here, so a second call can arrive while the
    // first is still waiting.
    if (isConfirming.current) return;
    isConfirming.current = true;
    setIsLoading(true);
    // In extraParams the payload is spread first, so it can't override isGenerateJWT or the
    // country. The country is read from the store at this moment, not at the last render.
    const result = await confirmOTP({
      otp,
      email,
      otpRequestContext: isSignup ? OTPRequestContext.SIGNUP : OTPRequestContext.LOGIN,
      extraParams: { ...confirmOtpPayload, isGenerateJWT: true, country: store.getState().geoLocation.country },
    });
    // Has to be cleared before goOn. The reset there can unmount the screen, and the cleanup would
    // log out the viewer who has just signed in.
    isConfirming.current = false;
    setIsLoading(false);
    // Whoever has mistyped goes on typing. For all others something else comes.
    if (result.success || result.errorCode === DEVICE_LIMIT) Keyboard.dismiss();
    if (result.success) {
      goOn();
      return;
    }
    // Also called at the device limit. If the result brings the account's devices, the typed code
    // stays; otherwise an errorCode empties the boxes.
    refuseCode(result);
    if (result.errorCode !== DEVICE_LIMIT) return;
    const { accountDeviceDetails = [], cpCustomerID, token } = result;
    const devices: DeviceManagementDetails = {
      loggedInDevices: accountDeviceDetails,
      cpCustomerID,
      token,
      isFromLoginOtp: true,
    };
    prompt.current?.present(devices);
    // This branch doesn't pass through goOn, so it keeps the address itself.
    void keepLastEmail(email);
  };

  const sentTitle = text(isSignup ? 'login.signUpotpCodeWexa' : 'login.otpCodeWexa');
  const sentDescription = isSignup ? 'login.signUpotpCodeWexaDescription' : 'login.otpCodeWexaDescription';
  return (
    <FormKeyboardTemplate
      isLoading={isLoading}
      edges={EDGES}
      // The other one tells of a code that was sent.
      title={sentCode.isMissing ? text('login.activationCodeTitle') : sentTitle}
      contentContainerStyle={styles.content}
    >
      <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
        {sentCode.isMissing ? email : text(sentDescription, { email })}
      </Text>
      <SentCodeField
        sentCode={sentCode}
        onSubmit={confirm}
        separation={selectDeviceType({ Small: 'xxs' }, 'msm')}
        type="display.small"
        color="text9"
        defaultBackgroundColor="highlight4"
        borderColor="primary"
        focusedBorderWidthToken="msm"
        enableAutoFocus={hasFocus}
      />
      <View {...leavesKeyboard} style={styles.buttons}>
        <KsButton
          styleKey="primary"
          letterSpacing={0.9}
          text={text(isSignup ? 'login.continue' : 'login.loginButtonWexaHandset')}
          onPress={confirm}
        />
        <CrossFade
          isSecond={sentCode.isNoticeShown}
          first={
            <KsButton
              styleKey="primary2"
              letterSpacing={0.9}
              textTransformStyle="uppercase"
              text={text('login.otpCodeWexaResend')}
              disabled={sentCode.isResending}
              style={sentCode.isResending && styles.busy}
              onPress={sentCode.resend}
            />
          }
          second={<InfoCard email={email} />}
        />
      </View>
      <HelpButton />
      <DeviceLimitPrompt ref={prompt} />
    </FormKeyboardTemplate>
  );
}

const EDGES = ['top', 'bottom'] as const;

const useStyles = themedStyles(({ spacings }) => ({
  content: { paddingBottom: spacings.xl },
  buttons: { gap: spacings.msm },
  busy: { opacity: 0.5 },
}));

export const SignInOtpCodeScreen = withSecureScreen(SignInOtpCode, { enabled: true });
