/*
 * Lets the viewer choose between an activation code and a form for e-mail address and password,
 * then shows the chosen one in place of the choice. The state method decides which: undefined
 * means the buttons. Neither way reports back here; success is read from the store, where userType
 * turns to Authenticated, and that calls onSignedIn. The back key clears method and so returns to
 * the choice.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { KsButton, Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { listenToBack } from '../../platform/back-key';
import { FocusGuide } from '../../platform/focus';
import { useAppSelector } from '../../store';
import { UserType } from '../../types';
import { ActivationCode } from './ActivationCode';

const useStyles = themedStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacings.xxl },
  buttons: { width: theme.scale(480), gap: theme.spacings.lg },
}));

type Method = 'code' | 'email';

interface TvSignInProps {
  /** The form for e-mail address and password, joined to the service. */
  LoginForm?: ComponentType;
  /** Turns while there's no code yet. */
  Loader: ComponentType;
  onSignedIn: () => void;
}

/** Signing in on a television: with a phone, or with e-mail address and password. */
export function TvSignIn({ LoginForm, Loader, onSignedIn }: TvSignInProps) {
  const text = useText();
  const styles = useStyles();
  const [method, setMethod] = useState<Method>();
  // Outlives method, so that after the back key the focus returns to the button pressed last; at
  // first it is the code's.
  const [lastMethod, setLastMethod] = useState<Method>('code');
  const isSignedIn = useAppSelector(({ user }) => user.userType === UserType.Authenticated);

  // Holds the handler of the latest drawing. The effect that fills it stands before the one that
  // calls it, since effects run in order. A new onSignedIn alone doesn't cause a second call.
  const latest = useRef(onSignedIn);
  useEffect(() => {
    latest.current = onSignedIn;
  });
  useEffect(() => {
    if (isSignedIn) latest.current();
  }, [isSignedIn]);

  // Listens only while a way is open. What listenToBack returns serves as the effect's cleanup.
  useEffect(() => {
    if (!method) return;
    return listenToBack(() => {
      setMethod(undefined);
      return true;
    });
  }, [method]);

  const open = (chosen: Method) => {
    setMethod(chosen);
    setLastMethod(chosen);
  };
  if (method) {
    return (
      <View style={styles.page}>
        {method === 'code' ? <ActivationCode Loader={Loader} /> : LoginForm && <LoginForm />}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Text typographyToken="display.large">{text('login.loginMethodSelectorTitle')}</Text>
      <Text typographyToken="body.large">{text('login.loginMethodSelectorSubtitle')}</Text>
      <FocusGuide autoFocus style={styles.buttons}>
        <KsButton
          styleKey="primary"
          text={text('login.qrButtonText')}
          padding={['sm', 'xl']}
          hasTVPreferredFocus={lastMethod === 'code'}
          onPress={() => open('code')}
        />
        {LoginForm && (
          <KsButton
            styleKey="primary"
            text={text('login.emailAndPasswordButtonText')}
            padding={['sm', 'xl']}
            hasTVPreferredFocus={lastMethod === 'email'}
            onPress={() => open('email')}
          />
        )}
      </FocusGuide>
    </View>
  );
}
