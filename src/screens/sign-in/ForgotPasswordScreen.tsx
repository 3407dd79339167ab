import { useEffect, useRef, useState } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import type { ScreenProps } from '../../application';
import { FormKeyboardTemplate, InputWithFeedback } from '../../application';
import { KsButton, Text } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { validateEmail } from './email-check';

const SENDING_MS = 1000;

/** Asks where the message with the way to a new password goes. */
export function ForgotPasswordScreen({ route }: ScreenProps<'ForgotPassword'>) {
  const givenEmail = route.params?.email ?? '';
  const text = useText();
  const [email, setEmail] = useState(givenEmail);
  const [hasError, setHasError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const send = async () => {
    if (isLoading) return;
    setIsLoading(true);
    // An address that came with the viewer has been looked up already.
    const { isValid } = await validateEmail(email, email !== givenEmail);
    if (!isOpen.current) return;
    setHasError(!isValid);
    if (!isValid) {
      setIsLoading(false);
      return;
    }
    void KsAnalyticsInstance.userSession.forgotPassword();
    timer.current = setTimeout(() => {
      setIsLoading(false);
      navigationSDK.navigate('ForgotPasswordConfirmation', { email });
    }, SENDING_MS);
  };

  return (
    <FormKeyboardTemplate isLoading={isLoading} title={text('forgotPassword.title')}>
      <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
        {text('forgotPassword.subtitle')}
      </Text>
      <InputWithFeedback
        autoFocus
        value={email}
        placeholder={text('login.emailInputPlaceholder')}
        accessibilityLabel={text('login.emailInputPlaceholder')}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="send"
        errorMessage={hasError ? text('login.emailNotFoundWexaHandset') : undefined}
        onChangeText={setEmail}
        onSubmitEditing={send}
      />
      <KsButton
        styleKey="primary"
        letterSpacing={0.9}
        textTransformStyle="uppercase"
        text={text('forgotPassword.sendButtonText')}
        onPress={send}
      />
    </FormKeyboardTemplate>
  );
}
