export { type ActivationState, AuthSDK, type AuthSDKConfig, AuthSDKInstance } from './auth-sdk';
export { type CredentialsFormProps, withLoginWidget, withSignupWidget } from './login-widgets';
export {
  type ConfirmCodeRequest,
  type ConfirmCodeResult,
  type CreateCodeRequest,
  type CreateCodeResult,
  createOneTimeCodes,
  type OneTimeCodeSettings,
  OtpFailure,
} from './one-time-codes';
export { TvOsEmailAndPasswordLogin } from './television/TvOsEmailAndPasswordLogin';
export { TvSignIn } from './television/TvSignIn';
