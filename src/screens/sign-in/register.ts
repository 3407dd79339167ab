/*
 * Registers a loader for each sign-in route as a side effect of being imported. A screen's module
 * is fetched when its loader is called.
 */
import { registerScreens } from '../../application';
import { device } from '../../platform/device';

registerScreens({
  // Both devices share one route name, so whoever navigates needn't know which screen opens.
  LoginEmail: () =>
    device.isTV
      ? import('./TvLoginScreen').then((file) => file.TvLoginScreen)
      : import('./LoginEmailScreen').then((file) => file.LoginEmailScreen),
  SignInOtpCode: () => import('./SignInOtpCodeScreen').then((file) => file.SignInOtpCodeScreen),
  LoginPassword: () => import('./LoginPasswordScreen').then((file) => file.LoginPasswordScreen),
  ForgotPassword: () => import('./ForgotPasswordScreen').then((file) => file.ForgotPasswordScreen),
  ForgotPasswordConfirmation: () =>
    import('./ForgotPasswordConfirmationScreen').then((file) => file.ForgotPasswordConfirmationScreen),
});
