import { getAdvertisingId, isLimitedAdTrackingEnabled } from '../../components';
import { device } from '../../platform/device';
import type { SegmentPlugin } from '../../platform/segment';
import { ATTStatus, appTrackingManager } from '../permissions/app-tracking-manager';

/** iOS answers the other question with its prompt, which has a page of its own that explains it first. */
const isTrackingAllowed = async (): Promise<boolean> => {
  if (device.system !== 'ios') return !(await isLimitedAdTrackingEnabled());
  const status = await appTrackingManager.getATTPermissionStatus().catch(() => undefined);
  return status === ATTStatus.Authorized;
};

/** Tells the advertising identifier with every event, as long as the viewer allows it. */
export const advertisingId: SegmentPlugin = async (event) => {
  const adTrackingEnabled = await isTrackingAllowed();
  const id = adTrackingEnabled && (await getAdvertisingId());
  const known = event.context.device as object;
  const deviceContext = { ...known, adTrackingEnabled, ...(id ? { advertisingId: id } : {}) };
  return { ...event, context: { ...event.context, device: deviceContext } };
};
