import type { Channel, LiveEvent, PassId } from '../catalogue/types';
import type { Library } from '../content/library';
import { type Airing, airings, eventTimes, programmeId } from '../content/schedule';
import type { Services } from '../context';
import type { Span } from '../media/live';
import type { LiveMode, Watching } from '../state';
import { refuse } from './refusals';

export const modeOf = (value: unknown): LiveMode => (value === 'RESTART' || value === 'CATCHUP' ? value : 'LIVE');

export interface LiveStream {
  span: Span;
  pass?: PassId;
  /** The channel's programme, or the event. */
  type: 'channel' | 'event' | 'overflow';
  start: number;
  end: number;
}

const HOUR_MS = 3_600_000;

const airingAt = (services: Services, channel: Channel, time: number): Airing =>
  airings(channel, services.startedAt, time, time + 1)[0];

const passOf = ({ channel, programme }: Airing) => programme.pass ?? channel.pass;

const channelStream = (services: Services, channel: Channel, mode: LiveMode, wanted: number): LiveStream => {
  const now = services.now();
  const airing = airingAt(services, channel, mode === 'LIVE' || Number.isNaN(wanted) ? now : wanted);
  const { start, end } = airing;
  const kept = (channel.catchUpHours ?? 0) * HOUR_MS;
  if (start > now) throw refuse('notYet');
  if (end <= now && end + kept <= now) throw refuse('gone');
  return { span: mode === 'LIVE' ? 'now' : { start, end }, pass: passOf(airing), type: 'channel', start, end };
};

const eventStream = (services: Services, event: LiveEvent, mode: LiveMode): LiveStream => {
  const now = services.now();
  const { start, over: end, state } = eventTimes(event, services, now);
  if (state === 'upcoming') throw refuse('notYet');
  const isOver = state === 'replay';
  const type = event.overrunMinutes ? 'overflow' : 'event';
  return { span: mode === 'LIVE' && !isOver ? 'now' : { start, end }, pass: event.pass, type, start, end };
};

/** What a live title shows to somebody who asks for it now; undefined for titles on demand. */
export function liveStream(services: Services, library: Library, id: string, mode: LiveMode, wanted: number) {
  const channel = library.channel(id);
  if (channel) return channelStream(services, channel, mode, wanted);
  const event = library.event(id);
  return event && eventStream(services, event, mode);
}

interface ProgrammeEvent {
  name: string;
  pgmId?: string;
}

/** What happened to a live title since the player was last told, and when the next thing will. */
export function programmeEvents(services: Services, library: Library, { contentId, mode, told }: Watching) {
  const now = services.now();
  const channel = mode === 'LIVE' && library.channel(contentId);
  if (channel) {
    const before = airingAt(services, channel, told);
    const current = airingAt(services, channel, now);
    if (before.id === current.id) return { events: [], next: current.end };
    const pgmId = programmeId(channel, current.position);
    // The player has to ask for leave again.
    const name = passOf(before) === passOf(current) ? 'liveProgramStart' : 'liveProgramEnd';
    return { events: [{ name, pgmId }] as ProgrammeEvent[], next: current.end };
  }
  const event = mode && mode !== 'CATCHUP' && library.event(contentId);
  if (!event) return { events: [], next: Number.POSITIVE_INFINITY };
  const { over: end } = eventTimes(event, services, told);
  if (now < end) return { events: [], next: end };
  const atEnd = event.overrunMinutes ? 'overflowEventEnd' : 'liveEventEnd';
  const events: ProgrammeEvent[] = told < end ? [{ name: mode === 'LIVE' ? atEnd : 'liveEventProgressEnd' }] : [];
  return { events, next: Number.POSITIVE_INFINITY };
}
