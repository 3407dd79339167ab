import { appTrackingManager } from '../../app-init';
import { getLandingRoute, useAppIsReady } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { store } from '../../store';
import { AdExperience } from './illustrations';
import { PermissionMessageView } from './PermissionMessageView';

/** Comes before the system's question whether the application may track the viewer. Every answer leads on. */
export function AppTrackingScreen() {
  const text = useText();
  const { scale } = useTheme();
  useAppIsReady();

  const buttonText = text('welcomeScreen.appleADSScreen.continueButton');
  const ask = async () => {
    // Televisions show no messages: nothing else is to be asked there.
    const landing = device.isTV && getLandingRoute(store.getState().user.userType);
    const route = landing === 'Home' ? 'HomeScreen' : landing || 'PushNotificationPermission';
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, route);
    try {
      await appTrackingManager.requestATTPermission();
    } catch (error) {
      console.warn("The tracking permission can't be asked for", error);
      return;
    }
    if (landing) navigationSDK.reset([{ name: landing }]);
    else navigationSDK.navigate('PushNotificationPermission');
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
