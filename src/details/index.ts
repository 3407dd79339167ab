export { DetailsSDK, DetailsSDKInstance } from './details-sdk';
export type * from './types';
