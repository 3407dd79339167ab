export { AuthSDK, type AuthSDKConfig, AuthSDKInstance } from './auth-sdk';
