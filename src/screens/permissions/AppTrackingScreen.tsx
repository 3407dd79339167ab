import { appTrackingManager } from '../../app-init';
import { useAppIsReady } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { AdExperience } from './illustrations';
import { PermissionMessageView } from './PermissionMessageView';

/** Comes before the system's question whether the application may track the viewer. Every answer leads on. */
export function AppTrackingScreen() {
  const text = useText();
  const { scale } = useTheme();
  useAppIsReady();

  const buttonText = text('welcomeScreen.appleADSScreen.continueButton');
  const ask = async () => {
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, 'PushNotificationPermission');
    try {
      await appTrackingManager.requestATTPermission();
    } catch (error) {
      console.warn("The tracking permission can't be asked for", error);
      return;
    }
    navigationSDK.navigate('PushNotificationPermission');
  };
  return (
    <PermissionMessageView
      Icon={<AdExperience width={scale(152)} height={scale(203)} />}
      title={text('welcomeScreen.appleADSScreen.improveYourADExperience')}
      desc={text('welcomeScreen.appleADSScreen.adTrackingDescription')}
      buttonText={buttonText}
      onPress={ask}
    />
  );
}
