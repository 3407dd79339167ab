import type { ResourceRecord } from '../../api';
import { ResourceType } from '../../types';
import {
  isAiringContent,
  isAiringProgramInCatchupWindow,
  isDvrEnabled,
  isLiveEventInReplayWindow,
  timeOf,
} from '../../utils';

/** When an event or programme is on. */
export const getTimesOnAir = (resource: ResourceRecord | undefined): { start?: Date; end?: Date } => {
  if (resource?.contentType === ResourceType.LiveEvent) {
    return { start: resource.eventStartDate, end: resource.eventEndDate };
  }
  return isAiringContent(resource) ? { start: resource?.scheduledStartDate, end: resource?.scheduledEndDate } : {};
};

/** Over, and in its channel's recording. Of a channel that doesn't say how long it keeps programmes each one counts. */
const isRecorded = (airing: ResourceRecord): boolean => {
  const keptMs = (airing.channelInfo?.dvrDurationSeconds || Number.POSITIVE_INFINITY) * 1000;
  return isAiringProgramInCatchupWindow(airing) && Date.now() < timeOf(airing.scheduledEndDate) + keptMs;
};

/** What can't simply start: it isn't on, or the viewer may choose between its beginning and now. */
export function needsSlate(item: ResourceRecord, isFromSeries = false): boolean {
  const isEvent = item.contentType === ResourceType.LiveEvent;
  if (!isEvent && !isAiringContent(item)) return false;
  if (isEvent ? isLiveEventInReplayWindow(item) : isRecorded(item)) return false;
  const times = getTimesOnAir(item);
  const [start, end, now] = [timeOf(times.start), timeOf(times.end), Date.now()];
  // Before and after a programme its channel shows another one.
  if (!isEvent && !isFromSeries) return now < start || end < now;
  const isOnAir = start < now && now < end;
  return !isOnAir || isDvrEnabled(item);
}
