import { registerScreens } from '../../application';

registerScreens({
  AccountDeleteMenu: () => import('./DeleteAccountMenu').then((file) => file.DeleteAccountMenu),
  AccountDelete: () => import('./AccountDelete').then((file) => file.AccountDelete),
  DeleteAccountOtpScreen: () => import('./DeleteAccountOtpScreen').then((file) => file.DeleteAccountOtpScreen),
});
