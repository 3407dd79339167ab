import { boxesIn, contentOf } from './boxes';

interface Piece {
  /** First byte and number of bytes. */
  at: number;
  size: number;
  /** In units of the track's timescale. */
  start: number;
  duration: number;
}

export interface Track {
  /** Its name in addresses. */
  id: string;
  kind: 'video' | 'audio';
  /** Which sound track it is, in a language and for the viewer. */
  language?: string;
  name?: string;
  width?: number;
  height?: number;
  /** After this time it begins again. */
  seconds: number;
  timescale: number;
  codec: string;
  bitsPerSecond: number;
  bytes: Buffer;
  /** How many bytes come before the first piece: what players need first. */
  headSize: number;
  pieces: Piece[];
}

const codecOf = (file: Buffer) => {
  const configuration = file.indexOf('avcC');
  return configuration < 0 ? 'mp4a.40.2' : `avc1.${file.toString('hex', configuration + 5, configuration + 8)}`;
};

type Described = Pick<Track, 'id' | 'kind' | 'language' | 'name' | 'width' | 'height' | 'seconds'>;

/** Finds the pieces of a fragmented MP4 file. */
export function readTrack(bytes: Buffer, about: Described): Track {
  const timescale = contentOf(bytes, 'moov', 'trak', 'mdia', 'mdhd').readUInt32BE(12);
  const boxes = boxesIn(bytes);
  const found = boxes.flatMap(({ name, content, start, size }, index) =>
    name === 'moof'
      ? [{ at: start, size: size + boxes[index + 1].size, start: Number(startTime(content).readBigUInt64BE(4)) }]
      : [],
  );
  const end = about.seconds * timescale;
  const pieces = found.map((piece, index) => ({ ...piece, duration: (found[index + 1]?.start ?? end) - piece.start }));
  const rates = pieces.map(({ size, duration }) => (size * 8 * timescale) / duration);
  const bitsPerSecond = Math.ceil(Math.max(...rates));
  return { ...about, timescale, codec: codecOf(bytes), bitsPerSecond, bytes, headSize: found[0].at, pieces };
}

/** When a fragment begins: a version and 64 bits. */
const startTime = (moof: Buffer) => contentOf(moof, 'traf', 'tfdt');

export interface NumberedPiece {
  number: number;
  start: number;
  duration: number;
}

// Sound is cut a little beside the picture; what reaches so little into a stretch isn't part of it.
const SLACK_SECONDS = 0.05;

/** The pieces of a stretch of time. A track goes on for ever, so numbers and times go on as well. */
export function piecesBetween({ pieces, timescale, seconds }: Track, from: number, to: number): NumberedPiece[] {
  const found: NumberedPiece[] = [];
  const firstRound = Math.max(0, Math.floor(from / seconds));
  for (let number = firstRound * pieces.length; ; number += 1) {
    const { start: within, duration } = pieces[number % pieces.length];
    const start = Math.floor(number / pieces.length) * seconds * timescale + within;
    if (start >= (to - SLACK_SECONDS) * timescale) return found;
    if (start + duration > (from + SLACK_SECONDS) * timescale) found.push({ number, start, duration });
  }
}

/** A piece as it is sent, with the time that its number stands for. */
export function pieceBytes({ bytes, pieces, timescale, seconds }: Track, number: number): Buffer {
  const { at, size } = pieces[number % pieces.length];
  const piece = Buffer.from(bytes.subarray(at, at + size));
  const time = startTime(contentOf(piece, 'moof'));
  const rounds = Math.floor(number / pieces.length);
  time.writeBigUInt64BE(time.readBigUInt64BE(4) + BigInt(rounds * seconds * timescale), 4);
  return piece;
}
