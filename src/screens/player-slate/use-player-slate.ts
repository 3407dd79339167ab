import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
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

const compare = (now: number, start: number | undefined, end: number | undefined) => ({
  isPastEvent: end !== undefined && end < now,
  isLiveEvent: start !== undefined && start <= now && (end === undefined || end > now),
  isFutureEvent: start !== undefined && start > now,
  isToday: dayjs(start).isSame(now, 'day'),
});

/** Longer timers end at once. */
const LONGEST_WAIT_MS = 86_400_000;

/** The moment at which a slate opens, and then, for whoever waits, the one at which the event begins. */
function useMoment(start: number | undefined): { now: number; hasWaited: boolean } {
  const [openedAt] = useState(Date.now);
  const [now, setNow] = useState(openedAt);
  useEffect(() => {
    if (start === undefined || start <= now) return;
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      const left = start - Date.now();
      if (left > 0) timer = setTimeout(look, Math.min(left, LONGEST_WAIT_MS));
      else setNow(Date.now());
    };
    look();
    // timers stand still while a device sleeps
    const returns = AppState.addEventListener('change', look);
    return () => {
      clearTimeout(timer);
      returns.remove();
    };
  }, [start, now]);
  return { now, hasWaited: now !== openedAt };
}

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

/** What a slate says, and what the viewer can do. */
export function usePlayerSlate({ resource, eventEnded }: Input) {
  const text = useText();
  const { start: startDate, end: endDate } = getTimesOnAir(resource);
  const [start, end] = [startDate?.getTime(), endDate?.getTime()];
  const { now, hasWaited } = useMoment(start);
  const times = compare(now, start, end);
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
  const canWatch = times.isLiveEvent && !isEnded;
  return {
    ...times,
    title: getTitle(resource),
    scheduledDateTime: getScheduledText(),
    canWatch,
    /** The viewer has waited for an event without a beginning to choose: it simply starts. */
    isToStart: canWatch && hasWaited && !isDvrEnabled(resource),
    canWatchAgain: isEnded && isRecorded(resource),
  };
}
