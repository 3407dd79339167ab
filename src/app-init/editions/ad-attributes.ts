import { isTabletDevice } from '../../app-theme';
import { device } from '../../platform/device';
import { getAdTracking } from '../ad-tracking/ad-tracking';

const getTrackingAttributes = async () => {
  const { isAllowed, advertisingId } = await getAdTracking();
  const limited = isAllowed ? '0' : '1';
  return {
    npa: limited,
    vpa: 'click',
    rdid: advertisingId,
    idtype: device.system === 'ios' ? 'idfa' : 'aaid',
    is_lat: limited,
  };
};

const getEndpointAttributes = () => {
  if (device.isTV) return { endpoint: 'appletv', 'endpoint-group': 'bigscreen', endpoint_detail: 'appletv' };
  const isIOS = device.system === 'ios';
  const endpoint = isIOS ? 'ios' : 'android';
  return isTabletDevice()
    ? { endpoint, 'endpoint-group': 'tablet', endpoint_detail: isIOS ? 'ipad' : 'tablet' }
    : { endpoint, 'endpoint-group': 'mobile', endpoint_detail: isIOS ? 'iphone' : 'phone' };
};

/** What the ad service learns about the viewer's device, asked anew for every playback. */
export const getAdAttributes = async (): Promise<Record<string, string>> => ({
  ...(await getTrackingAttributes()),
  ...getEndpointAttributes(),
});

/** The same for a cast, which plays on another device. */
export const getChromeCastAdAttributes = (): Promise<Record<string, string>> => getTrackingAttributes();
