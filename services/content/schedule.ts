import type { Channel, LiveEvent, Programme } from '../catalogue/types';
import type { Services } from '../context';

const MINUTE_MS = 60_000;
const SLOT_MS = 30 * MINUTE_MS;
const EVENT_CYCLE_MS = 24 * 60 * MINUTE_MS;

export interface Airing {
  id: string;
  channel: Channel;
  programme: Programme;
  /** The programme's place in its channel's list. */
  position: number;
  start: number;
  end: number;
}

const roundStart = ({ firstEndsInMinutes, programmes }: Channel, startedAt: number) =>
  firstEndsInMinutes === undefined
    ? Math.floor(startedAt / SLOT_MS) * SLOT_MS
    : (Math.floor(startedAt / MINUTE_MS) + firstEndsInMinutes - programmes[0].minutes) * MINUTE_MS;

const airingId = (channel: Channel, start: number) =>
  `${channel.id}-${new Date(start).toISOString().slice(0, 16).replace(/[-:]/g, '')}`;

/** A programme has one identifier, however often it's shown. */
export const programmeId = ({ id }: Channel, position: number) => `${id}-programme-${position + 1}`;

/**
 * What a channel shows between two moments. Its programmes run round and round from the half hour in which the program
 * was started, so that each run begins with the first programme on air.
 */
export function airings(channel: Channel, startedAt: number, from: number, to: number): Airing[] {
  const anchor = roundStart(channel, startedAt);
  const round = channel.programmes.reduce((sum, programme) => sum + programme.minutes * MINUTE_MS, 0);
  const found: Airing[] = [];
  let start = anchor + Math.floor((from - anchor) / round) * round;
  while (start < to) {
    for (const [position, programme] of channel.programmes.entries()) {
      const end = start + programme.minutes * MINUTE_MS;
      if (end > from && start < to)
        found.push({ id: airingId(channel, start), channel, programme, position, start, end });
      start = end;
    }
  }
  return found;
}

export interface EventTimes {
  start: number;
  end: number;
  /** When it's really over. */
  over: number;
  replayEnd: number;
  state: 'upcoming' | 'live' | 'replay';
}

/** When an event takes place. It comes back a day later once it can't be watched any more. */
export function eventTimes(event: LiveEvent, { startedAt, state: { movedEvents } }: Services, now: number): EventTimes {
  const moved = movedEvents.get(event.id);
  const first = moved?.start ?? Math.floor(startedAt / MINUTE_MS) * MINUTE_MS + event.startsInMinutes * MINUTE_MS;
  const length = moved?.length ?? event.minutes * MINUTE_MS;
  const overrun = (event.overrunMinutes ?? 0) * MINUTE_MS;
  const kept = length + overrun + event.replayMinutes * MINUTE_MS;
  const rounds = Math.max(0, Math.floor((now - first - kept) / EVENT_CYCLE_MS) + 1);
  const start = first + rounds * EVENT_CYCLE_MS;
  const end = start + length;
  const over = end + overrun;
  const state = now < start ? 'upcoming' : now < over ? 'live' : 'replay';
  return { start, end, over, replayEnd: start + kept, state };
}
