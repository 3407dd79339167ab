import { type ResourceRecord, ResourceType } from '../types';
import { isAiringContent, isLiveContentType } from './content-kinds';
import { type Moment, timeOf } from './moments';

type Timed<Field extends keyof ResourceRecord> =
  Partial<Pick<ResourceRecord, Field | 'contentType' | 'isDvrEnabled' | 'channelInfo'>> | null | undefined;

export const isComingSoon = (date: Moment): boolean => timeOf(date) > Date.now();

/** Whether a title can't be played yet. What is live has times of its own. */
export const isTitleToCome = (resource: ResourceRecord): boolean =>
  !isLiveContentType(resource) && isComingSoon(resource.licenseWindowStartDate);

/** For a content kind: whether it's live by nature. For a record: whether it's on now. */
export const isLiveContent = (
  content: string | { startDate?: Moment; endDate?: Moment } | null | undefined,
): boolean => {
  if (!content || typeof content === 'string') return isLiveContentType(content);
  const now = Date.now();
  return timeOf(content.startDate) <= now && now < timeOf(content.endDate);
};

/** The channel's word counts before the record's own. */
export const isDvrEnabled = (resource: Timed<never>): boolean =>
  Boolean(resource?.channelInfo?.dvrEnabled ?? resource?.isDvrEnabled);

const isRecordedEvent = (resource: Timed<never>) =>
  resource?.contentType === ResourceType.LiveEvent && isDvrEnabled(resource);

/** True for a finished live event that can still be watched from its recording. */
export const isLiveEventInReplayWindow = (resource: Timed<'eventEndDate' | 'eventReplayEndDate'>): boolean => {
  if (!isRecordedEvent(resource)) return false;
  const now = Date.now();
  return timeOf(resource?.eventEndDate) < now && now <= timeOf(resource?.eventReplayEndDate);
};

/** True for a finished programme that can still be watched from the channel's recording. */
export const isAiringProgramInCatchupWindow = (resource: Timed<'scheduledEndDate'>): boolean =>
  isAiringContent(resource) && isDvrEnabled(resource) && timeOf(resource?.scheduledEndDate) < Date.now();

export const isCatchupPlaybackResource = (
  resource: Timed<'eventEndDate' | 'eventReplayEndDate' | 'scheduledEndDate'>,
): boolean => isLiveEventInReplayWindow(resource) || isAiringProgramInCatchupWindow(resource);

/** The length of a live event's recording in whole seconds. */
export const getLiveEventReplayDuration = (resource: Timed<'eventStartDate' | 'eventEndDate'>): number | undefined => {
  const milliseconds = timeOf(resource?.eventEndDate) - timeOf(resource?.eventStartDate);
  return isRecordedEvent(resource) && !Number.isNaN(milliseconds) ? Math.floor(milliseconds / 1000) : undefined;
};
