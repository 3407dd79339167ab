export { AuthSDK, type AuthSDKConfig, AuthSDKInstance } from './auth-sdk';
export {
  type ConfirmCodeRequest,
  type ConfirmCodeResult,
  type CreateCodeRequest,
  type CreateCodeResult,
  createOneTimeCodes,
  type OneTimeCodeSettings,
  OtpFailure,
} from './one-time-codes';
