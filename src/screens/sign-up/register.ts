/*
 * Registers the sign-up screens by name, each with a loader that imports its module only when
 * called.
 */
import { registerScreens } from '../../application';

registerScreens({
  SignupEmail: () => import('./SignupEmailScreen').then((file) => file.SignupEmailScreen),
  SignupPassword: () => import('./SignupPasswordScreen').then((file) => file.SignupPasswordScreen),
  SignupDetails: () => import('./SignupDetailsScreen').then((file) => file.SignupDetailsScreen),
});
