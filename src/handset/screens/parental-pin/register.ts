import { registerScreens } from '../../navigator/screens';

registerScreens({
  ParentalPin: () => import('./ParentalPinScreen').then((file) => file.ParentalPinScreen),
});
