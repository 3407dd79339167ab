import type { ResourceRecord } from '../../api';
import { ResourceType } from '../../types';
import { isAiringContent, isAiringProgramInCatchupWindow, isDvrEnabled, isLiveEventInReplayWindow } from '../../utils';

/** When an event or programme is on. */
export const getTimesOnAir = (resource: ResourceRecord | undefined): { start?: Date; end?: Date } => {
  if (resource?.contentType === ResourceType.LiveEvent) {
    return { start: resource.eventStartDate, end: resource.eventEndDate };
  }
  return isAiringContent(resource) ? { start: resource?.scheduledStartDate, end: resource?.scheduledEndDate } : {};
};

/** What can't simply start: it isn't on, or the viewer may choose between its beginning and now. */
export function needsSlate(item: ResourceRecord, isFromSeries = false): boolean {
  const isEvent = item.contentType === ResourceType.LiveEvent;
  if (!isEvent && !(isAiringContent(item) && isFromSeries)) return false;
  if (isEvent ? isLiveEventInReplayWindow(item) : isAiringProgramInCatchupWindow(item)) return false;
  const { start, end } = getTimesOnAir(item);
  const now = Date.now();
  const isOnAir = start !== undefined && end !== undefined && start.getTime() < now && now < end.getTime();
  return !isOnAir || isDvrEnabled(item);
}
