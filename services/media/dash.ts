import { pieceAddress, subtitlesOf } from './addresses';
import { CLEAR_KEY } from './clearKey';
import { type Reel, tracksOf } from './library';
import { type NumberedPiece, piecesBetween, type Track } from './track';

export interface Period {
  id: string;
  reel: Reel;
  /** The stretch of the reel that it shows, in seconds. */
  from: number;
  to: number;
  /** The time of the reel at which the period began, when the stretch doesn't reach back so far. */
  began?: number;
  subtitles?: boolean;
  /** Where its pieces lie, when not in the media library. */
  pieces?: (track: string, piece: string) => string;
}

const dashed = (keyId: string) => keyId.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');

const PROTECTION = `
      <ContentProtection schemeIdUri="urn:mpeg:dash:mp4protection:2011" value="cenc" cenc:default_KID="${dashed(CLEAR_KEY.id)}"/>
      <ContentProtection schemeIdUri="urn:uuid:e2719d58-a985-b3c9-781a-b030af78d30e" value="ClearKey1.0"/>`;

/** Neighbours of the same length become one entry. */
function timeline(pieces: NumberedPiece[]): string {
  const entries: { start: number; duration: number; again: number }[] = [];
  for (const { start, duration } of pieces) {
    const last = entries.at(-1);
    if (last?.duration === duration) last.again += 1;
    else entries.push({ start, duration, again: 0 });
  }
  return entries.map(({ start, duration, again }) => `<S t="${start}" d="${duration}" r="${again}"/>`).join('');
}

const representation = ({ id, codec, bitsPerSecond, width, height }: Track) => {
  const picture = width ? ` width="${width}" height="${height}" frameRate="25"` : ' audioSamplingRate="24000"';
  return `<Representation id="${id}" codecs="${codec}" bandwidth="${bitsPerSecond}"${picture}/>`;
};

const periodXml = (
  { id, reel, from, to, began = from, subtitles, pieces: addressOf }: Period,
  start: number,
  finite: boolean,
) => {
  /** Tracks among which the player may change at any moment. */
  const set = (tracks: Track[]) => {
    const [{ kind, language, timescale }] = tracks;
    const pieces = piecesBetween(tracks[0], from, to);
    const address = (piece: string) =>
      addressOf?.('$RepresentationID$', piece) ?? pieceAddress(reel, '$RepresentationID$', piece);
    return `
    <AdaptationSet contentType="${kind}" mimeType="${kind}/mp4"${language ? ` lang="${language}"` : ''} segmentAlignment="true" startWithSAP="1">${reel === 'secret' ? PROTECTION : ''}
      <SegmentTemplate timescale="${timescale}" presentationTimeOffset="${began * timescale}" startNumber="${pieces[0]?.number ?? 0}" initialization="${address('head')}" media="${address('$Number$')}">
        <SegmentTimeline>${timeline(pieces)}</SegmentTimeline>
      </SegmentTemplate>
      ${tracks.map(representation).join('\n      ')}
    </AdaptationSet>`;
  };
  const text = ({ language, address }: ReturnType<typeof subtitlesOf>[number]) => `
    <AdaptationSet contentType="text" mimeType="text/vtt" lang="${language}">
      <Role schemeIdUri="urn:mpeg:dash:role:2011" value="subtitle"/>
      <Representation id="subtitles-${language}" bandwidth="200"><BaseURL>${address}</BaseURL></Representation>
    </AdaptationSet>`;
  const tracks = tracksOf(reel);
  const sets = [
    tracks.filter(({ kind }) => kind === 'video'),
    ...tracks.filter(({ kind }) => kind === 'audio').map((track) => [track]),
  ];
  const texts = subtitles ? subtitlesOf(from, to) : [];
  return `
  <Period id="${id}" start="PT${start}S"${finite ? ` duration="PT${to - from}S"` : ''}>${[...sets.map(set), ...texts.map(text)].join('')}
  </Period>`;
};

const manifest = (facts: string, periods: string[], after = '') => `<?xml version="1.0" encoding="utf-8"?>
<MPD xmlns="urn:mpeg:dash:schema:mpd:2011" xmlns:cenc="urn:mpeg:cenc:2013" profiles="urn:mpeg:dash:profile:isoff-live:2011" minBufferTime="PT4S" ${facts}>${periods.join('')}${after}
</MPD>
`;

/** A film with an end: its periods follow one another. */
export function dashFilm(periods: Period[]): string {
  let start = 0;
  const written = periods.map((period) => {
    const xml = periodXml(period, start, true);
    start += period.to - period.from;
    return xml;
  });
  return manifest(`type="static" mediaPresentationDuration="PT${start}S"`, written);
}

export interface LiveTimes {
  /** When the presentation began, and the moment of this answer. */
  began: number;
  now: number;
  /** How far back the window reaches; without it, to the beginning. */
  windowSeconds?: number;
}

const iso = (time: number) => new Date(time).toISOString();

/** A period that goes on. Players ask for the manifest again and again. */
export function dashLive(period: Period, { began, now, windowSeconds }: LiveTimes): string {
  const facts = [
    `type="dynamic" availabilityStartTime="${iso(began)}" publishTime="${iso(now)}"`,
    ...(windowSeconds ? [`timeShiftBufferDepth="PT${windowSeconds}S"`] : []),
    'minimumUpdatePeriod="PT4S" suggestedPresentationDelay="PT8S"',
  ];
  const clock = `\n  <UTCTiming schemeIdUri="urn:mpeg:dash:utc:direct:2014" value="${iso(now)}"/>`;
  return manifest(facts.join(' '), [periodXml(period, 0, false)], clock);
}
