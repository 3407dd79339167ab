import type { Track } from './track';

export interface Stream extends Track {
  kind: 'video' | 'audio';
  /** Relative to the manifest. */
  file: string;
  language?: string;
  name?: string;
}

export interface Subtitles {
  file: string;
  language: string;
  name: string;
}

const secondsOf = ({ timescale }: Track, duration: number) => duration / timescale;

const bitsPerSecond = (stream: Track) =>
  Math.ceil(Math.max(...stream.segments.map(({ size, duration }) => (size * 8) / secondsOf(stream, duration))));

/** The key's identifier as manifests write it. */
const dashed = (keyId: string) => keyId.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');

export function dashManifest(streams: Stream[], subtitles: Subtitles[], seconds: number, keyId?: string): string {
  const protection = keyId
    ? `
      <ContentProtection schemeIdUri="urn:mpeg:dash:mp4protection:2011" value="cenc" cenc:default_KID="${dashed(keyId)}"/>
      <ContentProtection schemeIdUri="urn:uuid:e2719d58-a985-b3c9-781a-b030af78d30e" value="ClearKey1.0"/>`
    : '';
  const set = (stream: Stream) => {
    const { kind, file, language, codec, timescale, head, segments } = stream;
    const size = kind === 'video' ? ' width="640" height="360" frameRate="25"' : ' audioSamplingRate="24000"';
    const times = segments.map(({ start, duration }) => `<S t="${start}" d="${duration}"/>`).join('');
    const ranges = segments.map(({ at, size: bytes }) => `<SegmentURL mediaRange="${at}-${at + bytes - 1}"/>`);
    return `    <AdaptationSet contentType="${kind}" mimeType="${kind}/mp4"${language ? ` lang="${language}"` : ''} startWithSAP="1">${protection}
      <Representation id="${kind}${language ? `-${language}` : ''}" codecs="${codec}" bandwidth="${bitsPerSecond(stream)}"${size}>
        <BaseURL>${file}</BaseURL>
        <SegmentList timescale="${timescale}">
          <Initialization range="0-${head - 1}"/>
          <SegmentTimeline>${times}</SegmentTimeline>
          ${ranges.join('\n          ')}
        </SegmentList>
      </Representation>
    </AdaptationSet>`;
  };
  const text = ({
    file,
    language,
  }: Subtitles) => `    <AdaptationSet contentType="text" mimeType="text/vtt" lang="${language}">
      <Role schemeIdUri="urn:mpeg:dash:role:2011" value="subtitle"/>
      <Representation id="subtitles-${language}" bandwidth="200"><BaseURL>${file}</BaseURL></Representation>
    </AdaptationSet>`;
  return `<?xml version="1.0" encoding="utf-8"?>
<MPD xmlns="urn:mpeg:dash:schema:mpd:2011" xmlns:cenc="urn:mpeg:cenc:2013" type="static" profiles="urn:mpeg:dash:profile:isoff-main:2011" mediaPresentationDuration="PT${seconds}S" minBufferTime="PT4S">
  <Period>
${[...streams.map(set), ...subtitles.map(text)].join('\n')}
  </Period>
</MPD>
`;
}

export function hlsPlaylist(stream: Stream): string {
  const segments = stream.segments.map(
    ({ at, size, duration }) =>
      `#EXTINF:${secondsOf(stream, duration).toFixed(5)},\n#EXT-X-BYTERANGE:${size}@${at}\n${stream.file}`,
  );
  const longest = Math.ceil(Math.max(...stream.segments.map(({ duration }) => secondsOf(stream, duration))));
  return `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-TARGETDURATION:${longest}
#EXT-X-PLAYLIST-TYPE:VOD
#EXT-X-INDEPENDENT-SEGMENTS
#EXT-X-MAP:URI="${stream.file}",BYTERANGE="${stream.head}@0"
${segments.join('\n')}
#EXT-X-ENDLIST
`;
}

export const subtitlePlaylist = ({ file }: Subtitles, seconds: number) => `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-TARGETDURATION:${seconds}
#EXT-X-PLAYLIST-TYPE:VOD
#EXTINF:${seconds},
${file}
#EXT-X-ENDLIST
`;

/** The playlist of playlists; `listOf` names the playlist of a track. */
export function hlsMaster(streams: Stream[], subtitles: Subtitles[], listOf: (track: Stream | Subtitles) => string) {
  const video = streams.filter(({ kind }) => kind === 'video');
  const audio = streams.filter(({ kind }) => kind === 'audio');
  const choice = (type: string, group: string, track: Stream | Subtitles, first: boolean) =>
    `#EXT-X-MEDIA:TYPE=${type},GROUP-ID="${group}",NAME="${track.name}",LANGUAGE="${track.language}",DEFAULT=${first ? 'YES' : 'NO'},AUTOSELECT=YES,URI="${listOf(track)}"`;
  const codecs = [video[0].codec, audio[0].codec].join(',');
  const bandwidth = bitsPerSecond(video[0]) + Math.max(...audio.map(bitsPerSecond));
  return `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-INDEPENDENT-SEGMENTS
${audio.map((track, index) => choice('AUDIO', 'sound', track, index === 0)).join('\n')}
${subtitles.map((track) => choice('SUBTITLES', 'texts', track, false)).join('\n')}
#EXT-X-STREAM-INF:BANDWIDTH=${bandwidth},RESOLUTION=640x360,FRAME-RATE=25,CODECS="${codecs}",AUDIO="sound",SUBTITLES="texts"
${listOf(video[0])}
`;
}
