import type { ResourceRecord } from '../../../api';
import type { RootRoutes } from '../../../navigation';
import { SeekType } from '../../../player';
import { ResourceType } from '../../../types';
import { isAiringContent, isDvrEnabled, isLiveEventInReplayWindow, isSeries } from '../../../utils';
import { doNeedToShowSeekFeatureOnPlayer, PlaybackSource } from './player-rules';

const SOURCES: Readonly<Partial<Record<string, PlaybackSource>>> = {
  epg: PlaybackSource.EPG,
  details: PlaybackSource.Details,
};

/** Where the playback of a route was started from. A programme that stands for its series has a source of its own. */
export const getPlaybackSource = (params: RootRoutes['Player'] = {}): PlaybackSource | undefined => {
  const { resource, resourceType, context, playbackSource } = params;
  const source = Object.values(PlaybackSource).find((known) => known === playbackSource) ?? SOURCES[context ?? ''];
  const isFromSeries =
    (source === PlaybackSource.Details && isAiringContent(resource)) || isSeries(resource ?? resourceType);
  return isFromSeries ? PlaybackSource.FromSeries : source;
};

/** How far the viewer may seek in what plays: not at all, in the player's window, or back to the start of what's on. */
export const getSeekSettings = (resource?: ResourceRecord, source?: PlaybackSource) => {
  if (!resource) return {};
  if (!doNeedToShowSeekFeatureOnPlayer(resource.contentType, source)) return { seekType: SeekType.DISABLED };
  const isEvent = resource.contentType === ResourceType.LiveEvent && !isLiveEventInReplayWindow(resource);
  const isEpisodeOnAir = source === PlaybackSource.FromSeries && isAiringContent(resource);
  if (!isDvrEnabled(resource) || !(isEvent || isEpisodeOnAir)) return { seekType: SeekType.LINEAR };
  const start = (isEvent ? resource.eventStartDate : resource.scheduledStartDate)?.getTime();
  return start ? { seekType: SeekType.LIVE_RESTART, seekStartEpochTimeMs: start } : { seekType: SeekType.LINEAR };
};
