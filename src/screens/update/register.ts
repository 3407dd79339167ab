import { registerScreens } from '../../application';

registerScreens({
  ForceUpdate: () => import('./ForceUpdateScreen').then((file) => file.ForceUpdateScreen),
});
