export { EPGSDK, type EPGSDKConfig, EPGSDKInstance } from './epg-sdk';
export { LiveAiringRail, type LiveAiringRailProps } from './LiveAiringRail';
export { fetchProgramOnAir, getLiveAiringRails } from './live-airing';
export { getProgramImage, isFutureProgram, isLiveProgram, isPastProgram } from './program-times';
export { useEpg } from './use-epg';
export { useLiveAirings } from './use-live-airing-rails';
