import { getAdTracking } from '../../app-init';
import type { SegmentPlugin } from '../../platform/segment';

/** Tells the advertising identifier with every event, as long as the viewer allows it. */
export const advertisingId: SegmentPlugin = async (event) => {
  const { isAllowed: adTrackingEnabled, advertisingId: id } = await getAdTracking();
  const known = event.context.device as object;
  const deviceContext = { ...known, adTrackingEnabled, ...(id ? { advertisingId: id } : {}) };
  return { ...event, context: { ...event.context, device: deviceContext } };
};
