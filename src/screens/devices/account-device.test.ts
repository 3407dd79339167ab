import { expect, it } from 'vitest';
import { filterAccountDevices, resolveDeviceIcon } from './account-device';
import { MobileIcon, TabletIcon, TelevisionIcon, WebIcon } from './device-icons';

it.each([
  ['iosMobile', MobileIcon],
  ['ANDROIDTABLET', TabletIcon],
  ['Web', WebIcon],
  ['ps5', TelevisionIcon],
  ['toaster', TelevisionIcon],
  [undefined, TelevisionIcon],
])('draws %s with its icon', (deviceType, icon) => {
  expect(resolveDeviceIcon(deviceType)).toBe(icon);
});

it('counts only the devices that are signed in', () => {
  const devices = ['Active', 'Inactive', 'active', undefined].map((status, index) => ({
    serialNo: `${index}`,
    status,
  }));
  expect(filterAccountDevices(devices)).toEqual([devices[0]]);
  expect(filterAccountDevices(undefined)).toEqual([]);
});
