import type { ResourceRecord } from '../../../api';
import { ResourceType } from '../../../types';
import {
  isAiringContent,
  isAiringProgramInCatchupWindow,
  isDvrEnabled,
  isLiveEventInReplayWindow,
  isPlayableResourceType,
} from '../../../utils';
import { PlaybackSource } from '../player-rules';
import type { GateAnswer } from './series-gate';

/** When an event or programme is on. */
export const getTimesOnAir = (resource: ResourceRecord | undefined): { start?: Date; end?: Date } => {
  if (resource?.contentType === ResourceType.LiveEvent) {
    return { start: resource.eventStartDate, end: resource.eventEndDate };
  }
  return isAiringContent(resource) ? { start: resource?.scheduledStartDate, end: resource?.scheduledEndDate } : {};
};

/** What can't simply start: it isn't on, or the viewer may choose between its beginning and now. */
function needsSlate(item: ResourceRecord, source: PlaybackSource | undefined): boolean {
  const isEvent = item.contentType === ResourceType.LiveEvent;
  if (!isEvent && !(isAiringContent(item) && source === PlaybackSource.FromSeries)) return false;
  if (isEvent ? isLiveEventInReplayWindow(item) : isAiringProgramInCatchupWindow(item)) return false;
  const { start, end } = getTimesOnAir(item);
  const now = Date.now();
  const isOnAir = start !== undefined && end !== undefined && start.getTime() < now && now < end.getTime();
  return !isOnAir || isDvrEnabled(item);
}

export type Verdict = 'play' | 'slate' | 'error';

export const judge = ({ item, isChosen, hasNothing }: GateAnswer, source: PlaybackSource | undefined): Verdict => {
  if (hasNothing || (item && !isPlayableResourceType(item))) return 'error';
  if (!item) return 'play';
  return (isChosen && isAiringContent(item)) || needsSlate(item, source) ? 'slate' : 'play';
};
