import { registerScreens } from '../../application';

registerScreens({
  Welcome: () => import('./WelcomeScreen').then((file) => file.WelcomeScreen),
  Login: () => import('./PasswordForms').then((file) => file.LoginScreen),
  SignUp: () => import('./PasswordForms').then((file) => file.SignUpScreen),
});
