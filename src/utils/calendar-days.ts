import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const getMsToMidnight = (now = dayjs()): number => now.add(1, 'day').startOf('day').diff(now);

/**
 * Calls `onNewDay` at each change of the calendar day, or a little after it. Timers stand still while a device sleeps, so
 * the calendar is looked at when the viewer comes back, too.
 */
export const followDays = (onNewDay: () => void, delayMs = 0) => {
  let day = dayjs();
  let timer: ReturnType<typeof setTimeout>;
  const lookIn = (ms: number) => {
    clearTimeout(timer);
    timer = setTimeout(look, ms);
  };
  const look = () => {
    if (!dayjs().isSame(day, 'day')) onNewDay();
    day = dayjs();
    lookIn(getMsToMidnight() + delayMs);
  };
  look();
  const returns = AppState.addEventListener('change', () => lookIn(delayMs));
  return () => {
    clearTimeout(timer);
    returns.remove();
  };
};

// Every card with a date may ask: all of them share one look at the calendar.
const readers = new Set<() => void>();
let stopFollowing = () => {};

const subscribe = (onNewDay: () => void) => {
  if (readers.size === 0) {
    stopFollowing = followDays(() => {
      for (const tell of readers) tell();
    });
  }
  readers.add(onNewDay);
  return () => {
    readers.delete(onNewDay);
    if (readers.size === 0) stopFollowing();
  };
};
const getToday = () => dayjs().startOf('day').valueOf();

/** The beginning of this day. Whatever speaks of today or tomorrow reads it, and is drawn anew at midnight. */
export const useToday = (): number => useSyncExternalStore(subscribe, getToday, getToday);
