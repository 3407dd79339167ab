import { registerScreens } from '../../navigator/screens';

registerScreens({
  IOSAppTrackingPermission: () => import('./AppTrackingScreen').then((file) => file.AppTrackingScreen),
  PushNotificationPermission: () => import('./NotificationScreen').then((file) => file.NotificationScreen),
});
