/*
 * Shows the sign-in of a television over an image, with the login form that the controller offers,
 * if there is one. Once the viewer is signed in, the profile selection takes over.
 */
import { AppBackground, LateSpinner, useAppIsReady, useAppStartReport, useSplashStatus } from '../../application';
import { TvSignIn } from '../../auth';
import { appController } from '../../controller';
import { navigationSDK } from '../../navigation';
import { withSecureScreen } from '../../utils';

/**
 * A reset, so the sign-in isn't left behind as a page to go back to.
 */
const chooseProfile = () => navigationSDK.reset([{ name: 'ProfileSelection' }]);

function TvLogin() {
  useAppIsReady();
  useAppStartReport(useSplashStatus().isDismissed);
  return (
    <AppBackground variant="image">
      <TvSignIn
        LoginForm={appController.Widgets.Auth?.TvOsLoginTemplate}
        Loader={LateSpinner}
        onSignedIn={chooseProfile}
      />
    </AppBackground>
  );
}

export const TvLoginScreen = withSecureScreen(TvLogin, { enabled: true });
