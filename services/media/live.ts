import { dashFilm, dashLive, type Period } from './dash';
import { hlsMaster, hlsPlaylist } from './hls';
import { type Reel, tracksOf } from './library';
import { FILM_SECONDS, PIECE_SECONDS, SOUND_SECONDS } from './reels';

// A channel is the film, played without end since a day long past.
const ZERO_MS = Date.UTC(2020, 0, 1);
const WINDOW_SECONDS = 300;

// Presentations on air count their time from here: it must stay the same while somebody watches.
const BEGAN_MS = Math.floor(Date.now() / 60_000) * 60_000 - 86_400_000;

/**
 * Channels and events are at different places of the film, so that a change can be seen. The distance is a whole number
 * of rounds of the sound, whose pieces then begin with each minute.
 */
const aheadOf = (source: string) => {
  const places = FILM_SECONDS / SOUND_SECONDS;
  return ([...source].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % places) * SOUND_SECONDS;
};

/** What somebody watches of a channel or an event: what's on now, or a programme from its start. */
export type Span = 'now' | { start: number; end: number };

const SPAN = /^(\d+)-(\d+)$/;

export const spanAddress = (reel: Reel, source: string, span: Span, file: 'live.mpd' | 'live.m3u8') =>
  `/media/${reel}/live/${source}/${span === 'now' ? span : `${span.start / 1000}-${span.end / 1000}`}/${file}`;

export function readSpan(text: string): Span | undefined {
  const [, start, end] = text.match(SPAN) ?? [];
  if (start) return { start: Number(start) * 1000, end: Number(end) * 1000 };
  return text === 'now' ? text : undefined;
}

/** A manifest of something live. A programme grows while it's on the air, and is a film once it's over. */
export function liveFile(reel: Reel, source: string, span: Span, file: string, now: number): string | undefined {
  const zero = ZERO_MS - aheadOf(source) * 1000;
  const reelTime = (time: number) => (time - zero) / 1000;
  const edge = Math.floor(reelTime(now) / PIECE_SECONDS) * PIECE_SECONDS;
  const ended = span !== 'now' && now >= span.end;
  const from = span === 'now' ? edge - WINDOW_SECONDS : reelTime(span.start);
  const to = ended ? reelTime(span.end) : edge;

  if (file === 'live.mpd') {
    const period: Period = { id: 'live', reel, from, to };
    if (ended) return dashFilm([period]);
    const began = span === 'now' ? BEGAN_MS : span.start;
    const windowSeconds = span === 'now' ? WINDOW_SECONDS : undefined;
    return dashLive({ ...period, began: reelTime(began) }, { began, now, windowSeconds });
  }
  if (file === 'live.m3u8') return hlsMaster(reel, false);
  const track = tracksOf(reel).find(({ id }) => file === `${id}.m3u8`);
  return track && hlsPlaylist(reel, track, { from, to, ended, zero });
}
