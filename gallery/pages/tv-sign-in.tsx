import { LateSpinner } from '../../src/application';
import { AuthSDKInstance, TvOsEmailAndPasswordLogin, TvSignIn } from '../../src/auth';

AuthSDKInstance.config ??= { useCodeExpiry: () => ({ activationCode: '482913' }) };

const LoginForm = AuthSDKInstance.Widgets.withLoginWidget(
  TvOsEmailAndPasswordLogin,
  async () => ({ success: false }),
  async (email) => ({ success: email.includes('@') }),
);

/** Signing in on a television; every password is wrong here. */
export default function TvSignInPage() {
  return <TvSignIn LoginForm={LoginForm} Loader={LateSpinner} onSignedIn={() => undefined} />;
}
