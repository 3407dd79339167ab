export { ProfileSDK, type ProfileSDKConfig, ProfileSDKInstance } from './profile-sdk';
