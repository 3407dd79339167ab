/*
 * Turns the platform's answer about notifications into the application's own status and remembers
 * the latest one. Both asynchronous methods go through `ask`, which stores what it returns; the
 * synchronous getter only reads that, so it gives undefined until a first call has resolved.
 */
import { device } from '../../platform/device';
import { type PermissionStatus, permissions } from '../../platform/permissions';

/** "Others" on Android: the viewer can still be asked, as "NotDetermined" says on iOS. */
export const PushNotificationStatus = Object.freeze({
  NotDetermined: 'notDetermined',
  Authorized: 'authorized',
  Denied: 'denied',
  Others: 'others',
} as const);
export type PushNotificationStatus = (typeof PushNotificationStatus)[keyof typeof PushNotificationStatus];

const toStatus = (status: PermissionStatus): PushNotificationStatus => {
  if (status === 'granted') return PushNotificationStatus.Authorized;
  // Whatever is neither granted nor undetermined counts as denied.
  if (status !== 'undetermined') return PushNotificationStatus.Denied;
  return device.system === 'android' ? PushNotificationStatus.Others : PushNotificationStatus.NotDetermined;
};

class PushNotificationManager {
  private status?: PushNotificationStatus;

  getPushNotificationPermissionStatus = () => this.ask('check');
  requestPushNotificationPermission = () => this.ask('request');
  getPushNotificationPermissionStatusSync = () => this.status;

  private async ask(operation: 'check' | 'request'): Promise<PushNotificationStatus> {
    const [status] = await permissions[operation](['notifications']);
    // Stored only after the platform has answered: if the call rejects, the former status stays.
    this.status = toStatus(status);
    return this.status;
  }
}

export const pushNotificationManager = new PushNotificationManager();
