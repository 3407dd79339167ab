import { TvSignIn } from '../../../auth';
import { appController } from '../../../controller';
import { navigationSDK } from '../../../navigation';
import { withSecureScreen } from '../../../utils';
import { AppBackground } from '../../components/AppBackground';
import { useSplashStatus } from '../../start/splash-status';
import { useAppIsReady, useAppStartReport } from '../../start/use-app-is-ready';

const chooseProfile = () => navigationSDK.reset([{ name: 'ProfileSelection' }]);

function TvLogin() {
  useAppIsReady();
  useAppStartReport(useSplashStatus().isDismissed);
  return (
    <AppBackground variant="image">
      <TvSignIn LoginForm={appController.Widgets.Auth?.TvOsLoginTemplate} onSignedIn={chooseProfile} />
    </AppBackground>
  );
}

export const TvLoginScreen = withSecureScreen(TvLogin, { enabled: true });
