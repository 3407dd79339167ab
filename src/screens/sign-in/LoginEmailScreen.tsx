import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import type { ScreenProps } from '../../application';
import {
  FormKeyboardTemplate,
  InputWithFeedback,
  PageTitle,
  useAppIsReady,
  useAppStartReport,
  useSplashStatus,
} from '../../application';
import { KsButton, KsIcon, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper, segmentUserAnalyticsHelper } from '../../overrides';
import { Pressable } from '../../platform/focus';
import { withSecureScreen } from '../../utils';
import { type EmailValidationResult, EmailValidationResultCode, validateEmail } from './email-check';
import { HelpButton } from './HelpButton';
import { useFieldFocus, useOfferedEmail } from './use-email-field';

/** Where a viewer without a session lands: asks for the address that the sign-in code goes to. */
function LoginEmail({ route, navigation }: ScreenProps<'LoginEmail'>) {
  const text = useText();
  const { scale } = useTheme();
  const styles = useStyles();
  const { email, typeEmail } = useOfferedEmail(route.params?.email);
  const [errorMessage, setErrorMessage] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // Stays set while the code screen opens, so that a second press can't open it twice.
  const isSubmitting = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isSubmitting.current = false;
    }, []),
  );

  const { isDismissed } = useSplashStatus();
  const { field, releaseField } = useFieldFocus(isDismissed, isSubmitting);
  useAppIsReady();
  useAppStartReport(isDismissed);

  const explain = ({ code, umsErrorCode, umsErrorMessage }: EmailValidationResult) =>
    code === EmailValidationResultCode.INVALID_FORMAT || umsErrorCode
      ? umsErrorMessage || text('login.enterValidEmailWexaHandset')
      : text('generalError.generalErrorMessage');

  const submit = async () => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    setErrorMessage('');
    setIsLoading(true);
    segmentUserAnalyticsHelper().startLogin();
    const address = email.trim();
    const result = await validateEmail(address);
    setIsLoading(false);
    if (!result.isValid) {
      isSubmitting.current = false;
      setErrorMessage(explain(result));
      return;
    }
    // A link may have led elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    releaseField();
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('login.continue'), 'SignInOtpCode');
    void KsAnalyticsInstance.reportEvent('LOGIN_INITIATED');
    navigationSDK.navigate('SignInOtpCode', { email: address });
  };

  const signUp = () => {
    releaseField();
    segmentUserAnalyticsHelper().startRegistration();
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('login.signUpWexaHandset'), 'SignupDetails');
    navigationSDK.navigate('SignupDetails', { email: email.trim() || undefined });
  };

  return (
    <FormKeyboardTemplate
      enableAppBar={false}
      isSafeArea={false}
      isLoading={isLoading}
      contentContainerStyle={styles.content}
    >
      <View style={styles.logo}>
        <KsIcon iconName="logo" width={scale(144)} height={scale(39)} />
      </View>
      <View style={styles.form}>
        <PageTitle typographyToken="display.small" textColorToken="highlight4" textSizeToken="lg" textAlign="center">
          {text('login.emailTitleWexaHandset')}
        </PageTitle>
        <InputWithFeedback
          ref={field}
          value={email}
          placeholder={text('login.emailLabelWexaHandset')}
          accessibilityLabel={text('login.emailLabelWexaHandset')}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="go"
          errorMessage={errorMessage}
          onChangeText={(value) => {
            typeEmail(value);
            setErrorMessage('');
          }}
          onSubmitEditing={submit}
        />
        <KsButton
          styleKey="primary"
          letterSpacing={0.9}
          textTransformStyle="uppercase"
          text={text('login.continue')}
          onPress={submit}
        />
      </View>
      <View style={styles.signUp}>
        <Text typographyToken="body.medium" textColorToken="highlight4">
          {text('login.dontHaveAccountWexaHandset')}
        </Text>
        <Pressable accessibilityRole="link" hitSlop={styles.reach} onPress={signUp}>
          <Text typographyToken="body.medium" textColorToken="primaryLight1">
            {text('login.signUpWexaHandset')}
          </Text>
        </Pressable>
      </View>
      <HelpButton />
    </FormKeyboardTemplate>
  );
}

const useStyles = themedStyles(({ scale, spacings }) => ({
  content: { flexGrow: 1, gap: scale(40), paddingTop: scale(75), paddingBottom: spacings.xl },
  logo: { width: scale(140), alignSelf: 'center', alignItems: 'center' },
  form: { gap: spacings.ml },
  // The row takes the empty ground below, the link only its own.
  signUp: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' },
  reach: { top: spacings.xs, bottom: spacings.xs, left: 0, right: spacings.xs },
}));

export const LoginEmailScreen = withSecureScreen(LoginEmail, { enabled: true });
