import { boxesIn, contentOf } from './boxes';

export interface Segment {
  /** First byte and number of bytes. */
  at: number;
  size: number;
  /** In units of the track's timescale. */
  start: number;
  duration: number;
}

export interface Track {
  timescale: number;
  codec: string;
  /** How many bytes come before the first segment. */
  head: number;
  segments: Segment[];
}

const codecOf = (track: Buffer) => {
  const configuration = track.indexOf('avcC');
  return configuration < 0 ? 'mp4a.40.2' : `avc1.${track.toString('hex', configuration + 5, configuration + 8)}`;
};

/** Where the pieces of a fragmented MP4 file are, for the manifests. */
export function readTrack(file: Buffer, seconds: number): Track {
  const timescale = contentOf(file, 'moov', 'trak', 'mdia', 'mdhd').readUInt32BE(12);
  const boxes = boxesIn(file);
  const found = boxes.flatMap(({ name, content, start, size }, index) => {
    if (name !== 'moof') return [];
    const time = contentOf(content, 'traf', 'tfdt');
    const begins = time[0] === 1 ? Number(time.readBigUInt64BE(4)) : time.readUInt32BE(4);
    return [{ at: start, size: size + boxes[index + 1].size, start: begins }];
  });
  const end = seconds * timescale;
  const segments = found.map((segment, index) => ({
    ...segment,
    duration: (found[index + 1]?.start ?? end) - segment.start,
  }));
  return { timescale, codec: codecOf(file), head: found[0].at, segments };
}
