import dayjs from 'dayjs';
import { useEffect, useMemo, useState } from 'react';
import type { ResourceRecord } from '../../api';
import { useText } from '../../localization';
import { PlayerGlobalEventsType, PlayerSDKInstance, usePlayerStore } from '../../player';
import { ResourceType } from '../../types';
import { getSportsTitle, isAiringContent, isDvrEnabled, timeOf } from '../../utils';
import { getTimesOnAir } from './needs-slate';

const getTitle = (resource: ResourceRecord | undefined): string | undefined => {
  if (resource?.contentType === ResourceType.LiveEvent) return getSportsTitle(resource);
  const program = resource?.contentType === ResourceType.Airing ? resource.programInfo : undefined;
  return program?.getTitle() || resource?.getTitle() || '';
};

const compareWithNow = (start: number | undefined, end: number | undefined) => {
  const now = Date.now();
  return {
    isPastEvent: end !== undefined && end < now,
    isLiveEvent: start !== undefined && start <= now && (end === undefined || end > now),
    isFutureEvent: start !== undefined && start > now,
    isToday: dayjs(start).isSame(now, 'day'),
  };
};

/** The player tells that a live event is over, or that the next programme has begun. */
function useIsOver(): boolean {
  const isEventEnded = usePlayerStore((state) => Boolean(state.isLiveEventEnded));
  const [hasNextBegun, setHasNextBegun] = useState(false);
  useEffect(
    () =>
      PlayerSDKInstance.getEventEmitter()?.on(PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM, () =>
        setHasNextBegun(true),
      ),
    [],
  );
  return isEventEnded || hasNextBegun;
}

const isRecorded = (resource: ResourceRecord | undefined): boolean =>
  isDvrEnabled(resource) && (isAiringContent(resource) || timeOf(resource?.eventReplayEndDate) > Date.now());

interface Input {
  resource?: ResourceRecord;
  /** Decides in place of the clock and the player whether the event is over. */
  eventEnded?: boolean;
}

/** What a slate says, and what the viewer can do. It holds for the moment at which the slate opens. */
export function usePlayerSlate({ resource, eventEnded }: Input) {
  const text = useText();
  const { start: startDate, end: endDate } = getTimesOnAir(resource);
  const [start, end] = [startDate?.getTime(), endDate?.getTime()];
  const times = useMemo(() => compareWithNow(start, end), [start, end]);
  const isOver = useIsOver();
  const isEnded = eventEnded ?? isOver;

  const getScheduledText = (): string | undefined => {
    if (isEnded) return text('player.liveEvent.liveEventEnded');
    if (eventEnded === false || start === undefined) return undefined;
    if (times.isPastEvent) return text('player.liveEvent.liveEventNoLongerAvailable');
    if (times.isLiveEvent) return undefined;
    const time = dayjs(start).format('h:mma');
    return times.isToday
      ? text('player.liveEvent.liveStreamStarting', [time])
      : text('player.liveEvent.liveStreamStartingOn', [dayjs(start).format('ddd D MMM'), time]);
  };
  return {
    ...times,
    title: getTitle(resource),
    scheduledDateTime: getScheduledText(),
    canWatch: times.isLiveEvent && !isEnded,
    canWatchAgain: isEnded && isRecorded(resource),
  };
}
