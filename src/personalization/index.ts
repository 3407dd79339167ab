export { PersonalizationSDK, PersonalizationSDKInstance } from './personalization-sdk';
export type * from './types';
