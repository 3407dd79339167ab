/*
 * Asks for the email address that begins a sign-up and goes on to the password step when the
 * search finds no account for it. The footer's button and the keyboard's go key share one handler.
 * An address that's malformed or already has an account gets a message in the field, and one that
 * passes is put in the sign-up store just before the navigation.
 */
import { useState } from 'react';
import type { ScreenProps } from '../../application';
import { FormKeyboardTemplate, useSingleRun } from '../../application';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { device } from '../../platform/device';
import { EmailValidationResultCode, validateEmail } from '../sign-in/email-check';
import { FormField } from './FormField';
import { SignUpFooter } from './SignUpFooter';
import { useLocalStore } from './sign-up-store';

const { VALID, INVALID_FORMAT, API_ERROR } = EmailValidationResultCode;

/** Takes an address that has no account yet. */
export function SignupEmailScreen({ navigation }: ScreenProps<'SignupEmail'>) {
  const text = useText();
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');
  const { isRunning, run } = useSingleRun();

  const goOn = () =>
    run(async () => {
      // Cleared first, so an old message doesn't stay up during the new check.
      setError('');
      const { code } = await validateEmail(email);
      // VALID is bad news here: it means that the address already has an account.
      if (code === VALID) setError(text('signup.alreadyUsedEmail'));
      if (code === INVALID_FORMAT) setError(text('signup.invalidEmail'));
      // That's how the service says that it knows no such account.
      if (code !== API_ERROR || !navigation.isFocused()) return;
      // Focus was looked at after the awaited check, so a viewer who left meanwhile isn't pulled
      // forward, and the store keeps its former address.
      useLocalStore.getState().setEmail(email);
      navigationSDK.navigate('SignupPassword');
    });

  return (
    <FormKeyboardTemplate
      isLoading={isRunning}
      isSafeArea={device.system === 'ios'}
      title={text('signup.title')}
      footer={<SignUpFooter buttonText={text('signup.button')} onPress={goOn} />}
    >
      <FormField
        autoFocus
        label={text('login.emailLabelWexaHandset')}
        placeholder={text('login.emailInputPlaceholder')}
        value={email}
        error={error}
        keyboardType="email-address"
        returnKeyType="go"
        onChange={setEmail}
        onSubmitEditing={goOn}
      />
    </FormKeyboardTemplate>
  );
}
