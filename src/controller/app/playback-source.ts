/*
 * Turns the place of a press into a playback source and hands that source to analytics under the
 * "playback_source" group.
 */
import { KsAnalyticsInstance, PlaybackSourceEnum } from '../../analytics';
import type { PressContext } from '../../navigation';

const SOURCES: Readonly<Partial<Record<string, PlaybackSourceEnum>>> = {
  epg: PlaybackSourceEnum.CHANNELS,
  channels: PlaybackSourceEnum.CHANNELS,
  details: PlaybackSourceEnum.CONTENT_DETAILS,
  search: PlaybackSourceEnum.SEARCH,
  recommendations: PlaybackSourceEnum.RECOMMENDATIONS,
  deeplink: PlaybackSourceEnum.DEEPLINK,
};

/**
 * A context without an entry counts as a carousel, so a new place needs its own line above to be
 * told apart.
 */
export const getPlaybackSourceFromContext = (context: PressContext): PlaybackSourceEnum =>
  SOURCES[context] ?? PlaybackSourceEnum.CAROUSEL;

/** Notes for analytics what has led to the next playback. */
export const setPlaybackSource = (source: PlaybackSourceEnum): void => {
  // Not awaited, so playback doesn't wait for analytics.
  void KsAnalyticsInstance.setAttributesGroup('playback_source', { source });
};
