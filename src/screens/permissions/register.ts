import { registerScreens } from '../../application';

registerScreens({
  IOSAppTrackingPermission: () => import('./AppTrackingScreen').then((file) => file.AppTrackingScreen),
  PushNotificationPermission: () => import('./NotificationScreen').then((file) => file.NotificationScreen),
});
