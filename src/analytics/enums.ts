/** What led the viewer to a playback: the `source` of the attribute group "playback_source". */
export const PlaybackSourceEnum = Object.freeze({
  CAROUSEL: 'carousel',
  CHANNELS: 'channels',
  CONTINUE_WATCHING: 'continue watching',
  MY_LIST: 'my list',
  RECOMMENDATIONS: 'recommendation',
  HOME_AUTOPLAY: 'home autoplay',
  DETAILS_AUTOPLAY: 'details autoplay',
  UPNEXT: 'suggested next',
  SEARCH: 'search',
  CONTENT_DETAILS: 'content details',
  DEEPLINK: 'deeplink',
  REFERRAL: 'referral',
} as const);
export type PlaybackSourceEnum = (typeof PlaybackSourceEnum)[keyof typeof PlaybackSourceEnum];

export const WEXAProfileType = Object.freeze({
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  KIDS: 'kids',
  PRESCHOOL: 'preschool',
} as const);
export type WEXAProfileType = (typeof WEXAProfileType)[keyof typeof WEXAProfileType];

export const SegmentVideoStreamType = Object.freeze({
  VOD: 'VOD',
  LIVE: 'LIVE',
  DVR: 'DVR',
  LIVE_START: 'LIVESTART',
  LIVE_TO_VOD: 'LIVE2VOD',
} as const);
export type SegmentVideoStreamType = (typeof SegmentVideoStreamType)[keyof typeof SegmentVideoStreamType];
