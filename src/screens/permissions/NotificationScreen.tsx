import { StatusBar } from 'react-native';
import {
  getLandingRoute,
  pushNotificationManager,
  useAppIsReady,
  useAppStartReport,
  useSplashStatus,
} from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { store } from '../../store';
import { Notifications } from './illustrations';
import { PermissionMessageView } from './PermissionMessageView';

/** Comes before the system's question whether the application may send notifications. Every answer leads on. */
export function NotificationScreen() {
  const text = useText();
  const { colors, scale } = useTheme();
  useAppIsReady();
  useAppStartReport(useSplashStatus().isDismissed);

  const buttonText = text('welcomeScreen.appleADSScreen.continueButton');
  const ask = async () => {
    try {
      await pushNotificationManager.requestPushNotificationPermission();
    } catch (error) {
      console.warn("The notification permission can't be asked for", error);
      return;
    }
    const route = getLandingRoute(store.getState().user.userType);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, route === 'Home' ? 'HomeScreen' : route);
    navigationSDK.reset([{ name: route }]); // Back doesn't lead to the question again
  };
  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={colors.background} />
      <PermissionMessageView
        Icon={<Notifications width={scale(300)} height={scale(180)} />}
        title={text('welcomeScreen.notificationsScreen.notificationTitle')}
        desc={text('welcomeScreen.notificationsScreen.notificationDescription')}
        buttonText={buttonText}
        onPress={ask}
      />
    </>
  );
}
