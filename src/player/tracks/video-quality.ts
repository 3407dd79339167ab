/** Bits a second. */
export const VIDEO_QUALITY_AUTO_MIN_BITRATE = 0;
/** Bits a second: as much as there is. */
export const VIDEO_QUALITY_AUTO_MAX_BITRATE = 2_147_483_647;

export const PlayerQualityId = Object.freeze({
  AUTO: 'auto',
  HIGH: 'high',
  MEDIUM: 'medium',
  LOW: 'low',
} as const);
export type PlayerQualityId = (typeof PlayerQualityId)[keyof typeof PlayerQualityId];
