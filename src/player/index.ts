export { PlayerSDK, PlayerSDKInstance } from './player-sdk';
export type * from './types';
