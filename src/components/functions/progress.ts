import { ContentDecoratorType, ResourceType } from '../../types';
import { type Moment, timeOf } from '../../utils';

interface EventDates {
  eventStartDate?: Moment;
  eventEndDate?: Moment;
}

interface LiveRecord extends EventDates {
  contentType?: string;
  scheduledStartDate?: Moment;
  scheduledEndDate?: Moment;
}

export type EventStatus = 'future' | 'live' | 'past';

/** Percentage watched of a runtime in seconds at a position in milliseconds; above 100 beyond the end. */
export function getProgress(positionMs?: number | null, runtimeSeconds?: number | null): number {
  if (!positionMs || !runtimeSeconds) return 0;
  return (positionMs / (runtimeSeconds * 1000)) * 100;
}

/** How much of an event has run, as a percentage from 0 to 100. */
export function getEventProgress(event: EventDates, at: Moment = Date.now()): number | undefined {
  const start = timeOf(event.eventStartDate);
  const end = timeOf(event.eventEndDate);
  if (!(end > start)) return undefined;
  const elapsed = timeOf(at) - start;
  return Math.min(Math.max(elapsed / (end - start), 0), 1) * 100;
}

export function getEventStatus(event: EventDates): EventStatus | undefined {
  const now = Date.now();
  if (!event.eventStartDate) return undefined;
  if (timeOf(event.eventStartDate) > now) return 'future';
  if (!event.eventEndDate) return 'live';
  const end = timeOf(event.eventEndDate);
  if (end < now) return 'past';
  return end > now ? 'live' : undefined;
}

export const isContentEligableForProgressBar = (contentType?: string): boolean =>
  contentType === ResourceType.LiveEvent || contentType === ResourceType.Airing;

/** How far a running event or airing has come: as a percentage, and in milliseconds from its start. */
export function getLiveProgress(record: LiveRecord): { percent: number; offset: number } | undefined {
  if (!isContentEligableForProgressBar(record.contentType)) return undefined;
  const isAiring = record.contentType === ResourceType.Airing;
  const start = timeOf(isAiring ? record.scheduledStartDate : record.eventStartDate);
  const end = timeOf(isAiring ? record.scheduledEndDate : record.eventEndDate);
  const elapsed = Date.now() - start;
  if (!(end > start) || elapsed < 0) return undefined;
  const offset = Math.min(elapsed, end - start);
  return { percent: (offset / (end - start)) * 100, offset };
}

export interface ProgressBarConditions {
  eventStatus?: EventStatus;
  contentType?: string;
  /** Whether the rail's decorators decide in place of the card's style record. */
  useDecorator?: boolean;
  decorators?: readonly string[];
  progressBarType?: 'overlay' | 'footer';
  hasProgressBar?: boolean;
  progress?: number;
}

export function shouldShowProgressBar(conditions: ProgressBarConditions): boolean {
  const { eventStatus, contentType, useDecorator, decorators, progressBarType, hasProgressBar, progress } = conditions;
  if (eventStatus === 'future') return false;
  if (useDecorator) {
    return !!decorators?.includes(ContentDecoratorType.ProgressRail) && isContentEligableForProgressBar(contentType);
  }
  return (progressBarType ?? 'overlay') === 'overlay' && !!hasProgressBar && (progress ?? 0) > 0;
}
