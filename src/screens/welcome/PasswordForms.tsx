import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppBackground, FormScrollView } from '../../application';
import { KsSvg, themedStyles } from '../../components';
import { appController } from '../../controller';

const LOGO_WIDTH = 200;
const LOGO_HEIGHT = 120;

const FIELDS = { userTextInputProps: { label: 'EMAIL' }, passwordTextInputProps: { label: 'PASSWORD' } };

const Page = ({ children }: { children: ReactNode }) => (
  <AppBackground variant="image" isSafeArea={false}>
    <FormScrollView contentContainerStyle={useStyles().page}>{children}</FormScrollView>
  </AppBackground>
);

/** Signs in by e-mail address and password. */
export function LoginScreen() {
  const Form = appController.Widgets.Auth?.LoginTemplate;
  return (
    <Page>
      <View style={useStyles().logo}>
        <KsSvg svgName="logo" width={LOGO_WIDTH} height={LOGO_HEIGHT} />
      </View>
      {Form && <Form {...FIELDS} buttonProps={{ text: 'LOGIN', variant: 'filled', styleKey: 'primary' }} />}
    </Page>
  );
}

/** Makes an account of an e-mail address and a password. */
export function SignUpScreen() {
  const Form = appController.Widgets.Auth?.SignUpTemplate;
  return (
    <Page>
      <KsSvg svgName="logo_sm" />
      {Form && <Form {...FIELDS} buttonProps={{ text: 'SIGN UP', variant: 'filled', styleKey: 'primary' }} />}
    </Page>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  page: {
    alignItems: 'center',
    paddingTop: spacings.xxxl,
    paddingHorizontal: spacings.md,
    gap: spacings.lg,
  },
  logo: { width: LOGO_WIDTH, height: LOGO_HEIGHT, marginBottom: spacings.xl },
}));
