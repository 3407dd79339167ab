/*
 * Writes HLS playlists as text. The master names one playlist per picture quality, sound and
 * subtitle language; hlsPlaylist then lists the pieces of one track within a stretch of time, and
 * hlsSubtitles wraps a single text file. Films and live streams share hlsPlaylist and differ in
 * whether the stretch has ended and has a wall-clock zero.
 */
import { pieceAddress, subtitlesOf } from './addresses';
import { type Reel, tracksOf } from './library';
import { piecesBetween, type Track } from './track';

/** The playlist of playlists. They lie beside it, each under the name of its track. */
export function hlsMaster(reel: Reel, subtitles: boolean): string {
  const tracks = tracksOf(reel);
  const audio = tracks.filter(({ kind }) => kind === 'audio');
  const choice = (
    type: string,
    group: string,
    track: { name?: string; language?: string },
    id: string,
    first: boolean,
  ) =>
    `#EXT-X-MEDIA:TYPE=${type},GROUP-ID="${group}",NAME="${track.name}",LANGUAGE="${track.language}",DEFAULT=${first ? 'YES' : 'NO'},AUTOSELECT=YES,URI="${id}.m3u8"`;
  // Just the languages and names are used here, so the stretch may be empty.
  const texts = subtitles ? subtitlesOf(0, 0) : [];
  // Any sound may play with any picture, so the highest rate among the sounds is added to each
  // picture's bandwidth.
  const sound = Math.max(...audio.map(({ bitsPerSecond }) => bitsPerSecond));
  const groups = `AUDIO="sound"${subtitles ? ',SUBTITLES="texts"' : ''}`;
  const picture = ({ id, codec, width, height, bitsPerSecond }: Track) =>
    `#EXT-X-STREAM-INF:BANDWIDTH=${bitsPerSecond + sound},RESOLUTION=${width}x${height},FRAME-RATE=25,CODECS="${codec},${audio[0].codec}",${groups}\n${id}.m3u8`;
  return `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-INDEPENDENT-SEGMENTS
${[
  ...audio.map((track, index) => choice('AUDIO', 'sound', track, track.id, index === 0)),
  ...texts.map((text) => choice('SUBTITLES', 'texts', text, `subtitles-${text.language}`, false)),
  ...tracks.filter(({ kind }) => kind === 'video').map(picture),
].join('\n')}
`;
}

interface Stretch {
  from: number;
  to: number;
  /** Nothing more will come. */
  ended: boolean;
  /** Wall-clock time of the reel's time 0, for streams that have one. */
  zero?: number;
}

export function hlsPlaylist(reel: Reel, track: Track, { from, to, ended, zero }: Stretch): string {
  const pieces = piecesBetween(track, from, to);
  const seconds = (time: number) => time / track.timescale;
  // Taken from the whole track rather than the listed pieces, so that the value stays the same
  // while a live window moves. It is rounded up: 4.01 seconds become 5.
  const longest = Math.ceil(Math.max(...track.pieces.map(({ duration }) => seconds(duration))));
  // The date belongs to the first listed piece, so an empty list has none. A piece that starts 8
  // seconds into the reel is dated zero plus 8000 milliseconds.
  const date = zero !== undefined && pieces.length > 0 ? [new Date(zero + seconds(pieces[0].start) * 1000)] : [];
  const lines = [
    '#EXTM3U',
    '#EXT-X-VERSION:7',
    `#EXT-X-TARGETDURATION:${longest}`,
    ...(ended ? ['#EXT-X-PLAYLIST-TYPE:VOD'] : []),
    `#EXT-X-MEDIA-SEQUENCE:${pieces[0]?.number ?? 0}`,
    `#EXT-X-MAP:URI="${pieceAddress(reel, track.id, 'head')}"`,
    ...date.map((time) => `#EXT-X-PROGRAM-DATE-TIME:${time.toISOString()}`),
    ...pieces.map(
      ({ number, duration }) => `#EXTINF:${seconds(duration).toFixed(5)},\n${pieceAddress(reel, track.id, number)}`,
    ),
    ...(ended ? ['#EXT-X-ENDLIST'] : []),
  ];
  return `${lines.join('\n')}\n`;
}

/**
 * The whole text is one segment as long as the film. An unknown language gives undefined.
 */
export function hlsSubtitles(language: string, seconds: number): string | undefined {
  const text = subtitlesOf(0, seconds).find((entry) => entry.language === language);
  return (
    text &&
    `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-TARGETDURATION:${seconds}
#EXT-X-PLAYLIST-TYPE:VOD
#EXTINF:${seconds},
${text.address}
#EXT-X-ENDLIST
`
  );
}
