import { useRef, useState } from 'react';
import { View } from 'react-native';
import { getTypography, KsButton, KsTextInput, Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { FocusGuide } from '../../platform/focus';
import { fontStack } from '../../platform/fonts';
import type { CredentialsFormProps } from '../login-widgets';

const useStyles = themedStyles((theme) => {
  const typography = getTypography('body.large', theme);
  return {
    form: { width: theme.scale(760), gap: theme.spacings.lg },
    input: { borderWidth: 2, paddingVertical: theme.scale(16) },
    inputText: { fontSize: theme.textSizes.md, fontFamily: typography && fontStack(typography.fontFamily) },
  };
});

interface Answer {
  success?: boolean;
  accessToken?: string;
  error?: unknown;
  errorMessage?: string;
}

/** A search says that it succeeded, a sign-in brings its token. Fails when the service gave no answer. */
const getRefusal = (result: unknown): Answer | undefined => {
  const answer = (result ?? {}) as Answer;
  if (answer.success || answer.accessToken) return undefined;
  // A refusal has the service's words there.
  if (typeof answer.error === 'object' && answer.error !== null) throw answer.error;
  return answer;
};

/** The television's form for e-mail address and password. The viewer is signed in when it has no error to show. */
export function TvOsEmailAndPasswordLogin({
  onPress,
  onChangeEmail,
  onChangePassword,
  searchAccount,
}: CredentialsFormProps) {
  const text = useText();
  const styles = useStyles();
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(false);
  const isRunning = useRef(false); // holds at once, also for a press that comes before the form is drawn again

  const signIn = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    setError('');
    try {
      if (searchAccount && getRefusal(await searchAccount())) {
        setError(text('login.emailNotFoundWexaHandset'));
        return;
      }
      const refusal = getRefusal(await onPress());
      // The password may be right, and the account without room for one more device.
      if (refusal) setError(refusal.errorMessage || text('login.wrongPasswordWexaHandset'));
    } catch {
      setError(text('login.otpDefaultErrorAlternative'));
    } finally {
      isRunning.current = false;
      setLoading(false);
    }
  };

  return (
    <FocusGuide autoFocus style={styles.form}>
      <Text typographyToken="display.small">{text('login.emailAndPasswordTitle')}</Text>
      <KsTextInput
        variant="outlined"
        style={styles.input}
        customTextStyle={styles.inputText}
        placeholder={text('login.emailInputPlaceholder')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onChangeText={onChangeEmail}
      />
      <KsTextInput
        variant="outlined"
        style={styles.input}
        customTextStyle={styles.inputText}
        placeholder={text('login.passwordInputPlaceholder')}
        secureTextEntry
        autoComplete="current-password"
        onChangeText={onChangePassword}
        onSubmitEditing={signIn}
      />
      <View accessibilityLiveRegion="polite">
        {error !== '' && (
          <Text typographyToken="body.large" textColorToken="error">
            {error}
          </Text>
        )}
      </View>
      <KsButton
        styleKey="primary"
        text={text('login.loginButtonText')}
        padding={['sm', 'xl']}
        // Disabled, it would lose the focus.
        accessibilityState={{ busy: isLoading }}
        onPress={signIn}
      />
    </FocusGuide>
  );
}
