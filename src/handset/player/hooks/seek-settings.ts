import type { ResourceRecord } from '../../../api';
import { SeekType } from '../../../player';
import { ResourceType } from '../../../types';
import { isAiringContent, isDvrEnabled, isLiveEventInReplayWindow } from '../../../utils';
import { doNeedToShowSeekFeatureOnPlayer, PlaybackSource } from '../player-rules';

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
