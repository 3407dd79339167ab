export { EPGSDK, type EPGSDKConfig, EPGSDKInstance } from './epg-sdk';
export type * from './types';
