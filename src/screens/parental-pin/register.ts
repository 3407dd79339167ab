import { registerScreens } from '../../application';

registerScreens({
  ParentalPin: () => import('./ParentalPinScreen').then((file) => file.ParentalPinScreen),
});
