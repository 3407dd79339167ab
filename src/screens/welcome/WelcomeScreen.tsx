import { useEffect } from 'react';
import { View } from 'react-native';
import { AppBackground, getColumn } from '../../application';
import { KsButton, KsSvg, Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { hideSplash, useAppDispatch } from '../../store';

/** The choice between signing in and signing up by password. */
export function WelcomeScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const text = useText();
  useEffect(() => {
    dispatch(hideSplash());
  }, [dispatch]);
  return (
    <AppBackground variant="image" isSafeArea={false}>
      <View style={styles.page}>
        <View style={styles.logo}>
          <KsSvg svgName="logo" />
        </View>
        <Text typographyToken="title.small" textColorToken="onPrimary" textAlign="center">
          {text('login.loginMethodSelectorTitle')}
        </Text>
        <View style={styles.buttons}>
          <KsButton styleKey="primary" text="Sign in" onPress={() => navigationSDK.navigate('Login')} />
          <KsButton styleKey="secondary" text="Sign me up" onPress={() => navigationSDK.navigate('SignUp')} />
        </View>
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, spacings }) => ({
  page: {
    flex: 1,
    ...getColumn(scale),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacings.lg,
    gap: spacings.sm,
  },
  logo: { marginBottom: spacings.lg },
  buttons: { width: '100%', gap: spacings.sm },
}));
