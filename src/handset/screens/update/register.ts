import { registerScreens } from '../../navigator/screens';

registerScreens({
  ForceUpdate: () => import('./ForceUpdateScreen').then((file) => file.ForceUpdateScreen),
});
