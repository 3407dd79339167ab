import { registerScreens } from '../../navigator/screens';

registerScreens({
  ManageDevices: () => import('./ManageDevicesScreen').then((file) => file.ManageDevicesScreen),
});
