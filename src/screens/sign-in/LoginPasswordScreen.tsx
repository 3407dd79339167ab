/*
 * Signs a viewer in with a typed password and the address that came with the route. The keyboard's
 * go key and the button start the same run, which asks the controller for a token and then opens
 * the profile selection or shows an error at the field. While it runs, the template shows that
 * it's loading. The address also goes along to the page for a forgotten password.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../application';
import { FormKeyboardTemplate, InputWithFeedback, useSingleRun } from '../../application';
import { KsButton, KsIcon, themedStyles, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';
import { giveUpSignIn } from '../../store';
import { HelpButton, UnderlinedText } from './HelpButton';

/** Signs in with a password for an address that's known already. */
export function LoginPasswordScreen({ route, navigation }: ScreenProps<'LoginPassword'>) {
  // A route without params, or params without an address, gives "" here instead of an error while
  // destructuring.
  const { email = '' } = route.params ?? {};
  const text = useText();
  const { scale } = useTheme();
  const styles = useStyles();
  const [password, setPassword] = useState('');
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The effect below has a cleanup only while isRunning is true. React calls it when the run ends
  // as well as when the screen goes, so giveUpSignIn is also called after an ordinary finish.
  const { isRunning, run } = useSingleRun();
  // Whoever leaves meanwhile isn't signed in by a late answer.
  useEffect(() => (isRunning ? giveUpSignIn : undefined), [isRunning]);

  const signIn = () =>
    run(async () => {
      // An empty password isn't sent. The result stays undefined and takes the same branch as a
      // refusal, so both show the same message.
      const result = password ? await appController.umsController.loginWithEmail(email, password) : undefined;
      // The token decides, not an error in the answer. If it comes when the screen is no longer in
      // front, neither branch acts.
      if (!result?.accessToken) setHasFailed(true);
      else if (navigation.isFocused()) navigationSDK.navigate('ProfileSelection');
    });

  return (
    <FormKeyboardTemplate
      isLoading={isRunning}
      isSafeArea={device.system === 'ios'}
      title={text('login.passwordTitleWexaHandset')}
    >
      <InputWithFeedback
        autoFocus
        value={password}
        placeholder={text('login.passwordLabelWexaHandset')}
        accessibilityLabel={text('login.passwordLabelWexaHandset')}
        secureTextEntry={!isPasswordShown}
        autoComplete="off"
        returnKeyType="go"
        errorMessage={hasFailed ? text('login.wrongPasswordWexaHandset') : undefined}
        right={
          <Pressable
            role="switch"
            aria-checked={isPasswordShown}
            aria-label={text('login.passwordLabelWexaHandset')}
            hitSlop={styles.reach}
            onPress={() => setIsPasswordShown(!isPasswordShown)}
          >
            <KsIcon
              iconName={isPasswordShown ? 'ic_eye_on' : 'ic_eye_off'}
              color="scrim"
              width={scale(20)}
              height={scale(18)}
            />
          </Pressable>
        }
        onChangeText={setPassword}
        onSubmitEditing={signIn}
      />
      <KsButton
        styleKey="primary"
        letterSpacing={0.9}
        textTransformStyle="uppercase"
        text={text('login.loginButtonWexaHandset')}
        onPress={signIn}
      />
      <View style={styles.links}>
        <Pressable
          accessibilityRole="link"
          hitSlop={styles.reach}
          onPress={() => navigationSDK.navigate('ForgotPassword', { email })}
        >
          <UnderlinedText typographyToken="body.medium" textColorToken="primaryLight1">
            {text('login.forgotPasswordWexaHandset')}
          </UnderlinedText>
        </Pressable>
        <HelpButton />
      </View>
    </FormKeyboardTemplate>
  );
}

/**
 * The reach is given as hitSlop: it widens the touch area of the eye and the link without moving
 * anything in the layout.
 */
const useStyles = themedStyles(({ spacings }) => ({
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  reach: { top: spacings.xs, bottom: spacings.xs, left: spacings.xs, right: spacings.xs },
}));
