import { device } from '../../platform/device';
import { type NativeModules, nativeModule } from '../../platform/native';

export const ATTStatus = Object.freeze({ NotDetermined: 0, Authorized: 1, Others: 2 } as const);
export type ATTStatus = (typeof ATTStatus)[keyof typeof ATTStatus];

/** The viewer's permission to follow them across applications. Only iOS asks for it; elsewhere there's no status. */
class ATTManager {
  private attStatus?: ATTStatus;

  requestATTPermission = () => this.ask('requestPermission');
  getATTPermissionStatus = () => this.ask('getStatus');
  getATTPermissionStatusSync = (): ATTStatus | undefined => (device.system === 'ios' ? this.attStatus : undefined);

  private async ask(operation: keyof NativeModules['ATTModule']): Promise<ATTStatus | undefined> {
    if (device.system !== 'ios') return undefined;
    this.attStatus = await nativeModule('ATTModule')?.[operation]();
    return this.attStatus;
  }
}

export const appTrackingManager = new ATTManager();
