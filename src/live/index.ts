export { EPGSDK, type EPGSDKConfig, EPGSDKInstance } from './epg-sdk';
export { LiveAiringRail, type LiveAiringRailProps } from './LiveAiringRail';
export { getLiveAiringRails } from './live-airing';
