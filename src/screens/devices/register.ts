import { registerScreens } from '../../application';

registerScreens({
  ManageDevices: () => import('./ManageDevicesScreen').then((file) => file.ManageDevicesScreen),
});
