import { registerScreens } from '../../navigator/screens';

registerScreens({
  AccountDeleteMenu: () => import('./DeleteAccountMenu').then((file) => file.DeleteAccountMenu),
  AccountDelete: () => import('./AccountDelete').then((file) => file.AccountDelete),
  DeleteAccountOtpScreen: () => import('./DeleteAccountOtpScreen').then((file) => file.DeleteAccountOtpScreen),
});
