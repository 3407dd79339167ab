/*
 * Takes the password of a sign-up and judges it when the button or the go key is pressed, not
 * while it's typed. Until it passes, the text lives only in the screen's own state; then it's
 * copied to the sign-up store and the details step opens. The stored copy lasts until this screen
 * unmounts.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Container, FormKeyboardTemplate } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { device } from '../../platform/device';
import { FormField } from './FormField';
import { PasswordValidationResult, validatePassword } from './password-rules';
import { SignUpFooter } from './SignUpFooter';
import { useLocalStore } from './sign-up-store';
import { UnsortedList } from './UnsortedList';

/** Takes a password that's hard enough to guess. */
export function SignupPasswordScreen() {
  const text = useText();
  const { spacings } = useTheme();
  const [password, setPassword] = useState('');
  // Only goOn changes this, so the rules stay on screen while the password is being corrected,
  // until the next press.
  const [areRulesShown, setAreRulesShown] = useState(false);
  // This screen stays below the steps after it, so it closes with the whole sign-up.
  useEffect(() => () => useLocalStore.getState().setPassword(''), []);

  const goOn = () => {
    // The first entry is enough to tell, as VALID only ever comes alone: "Secret42" gives [VALID],
    // "Ab1" gives [LENGTH_TOO_SHORT].
    const isGood = validatePassword(password)[0] === PasswordValidationResult.VALID;
    setAreRulesShown(!isGood);
    if (!isGood) return;
    // Stored before the navigation, so the password is there by the time the next step mounts.
    useLocalStore.getState().setPassword(password);
    navigationSDK.navigate('SignupDetails');
  };

  return (
    <FormKeyboardTemplate
      isSafeArea={device.system === 'ios'}
      title={text('login.passwordTitleWexaHandset')}
      footer={<SignUpFooter buttonText={text('signup.continue')} onPress={goOn} />}
    >
      <View style={{ gap: spacings.xxs }}>
        <FormField
          autoFocus
          secureTextEntry
          label={text('login.passwordLabelWexaHandset')}
          placeholder={text('login.passwordInputPlaceholder')}
          value={password}
          autoComplete="new-password"
          returnKeyType="go"
          onChange={setPassword}
          onSubmitEditing={goOn}
        />
        {areRulesShown && (
          <Container>
            <UnsortedList
              textColorToken="text9"
              items={[
                text('signup.invalidPasswordLength'),
                text('signup.invalidPasswordUppercase'),
                text('signup.invalidPasswordCharacters'),
              ]}
            />
          </Container>
        )}
      </View>
    </FormKeyboardTemplate>
  );
}
