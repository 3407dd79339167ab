import { getAdvertisingId, isLimitedAdTrackingEnabled } from '../../components';
import { device } from '../../platform/device';
import { ATTStatus, appTrackingManager } from './app-tracking-manager';

/** iOS answers the other question with its prompt, which has a page of its own that explains it first. */
const isTrackingAllowed = async (): Promise<boolean> => {
  if (device.system !== 'ios') return !(await isLimitedAdTrackingEnabled());
  const status = await appTrackingManager.getATTPermissionStatus().catch(() => undefined);
  return status === ATTStatus.Authorized;
};

/** Whether advertisements may follow the viewer, and the identifier by which they do. It's only asked for if so. */
export const getAdTracking = async (): Promise<{ isAllowed: boolean; advertisingId: string }> => {
  const isAllowed = await isTrackingAllowed();
  return { isAllowed, advertisingId: isAllowed ? await getAdvertisingId() : '' };
};
