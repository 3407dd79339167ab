import { createCipheriv } from 'node:crypto';
import { box, boxesIn, changed, contentOf, numbers } from './boxes';

// The encoder at hand writes no usable sample information when it encrypts fragments, so the tracks are encrypted here:
// scheme "cenc", AES in counter mode, with the headers of video samples left readable.

const IV_BYTES = 8;
const CLEAR_VIDEO_BYTES = 48;

const ON_THE_WAY = new Set(['moov', 'trak', 'mdia', 'minf', 'stbl']);

/** Tells in the track's description that its samples are encrypted, and with which key. */
function protectDescription(moov: Buffer, keyId: string): Buffer {
  return changed(moov, ({ name, content }) => {
    if (ON_THE_WAY.has(name)) return box(name, protectDescription(content, keyId));
    if (name !== 'stsd') return undefined;
    const [entry] = boxesIn(content.subarray(8));
    const defaults = box('tenc', numbers(0), Buffer.from([0, 0, 1, IV_BYTES]), Buffer.from(keyId, 'hex'));
    const scheme = box('schm', numbers(0), Buffer.from('cenc'), numbers(0x10000));
    const format = box('frma', Buffer.from(entry.name, 'latin1'));
    const information = box('sinf', format, scheme, box('schi', defaults));
    return box(
      'stsd',
      content.subarray(0, 8),
      box(entry.name === 'mp4a' ? 'enca' : 'encv', entry.content, information),
    );
  });
}

/** Sizes of a fragment's samples, from their own table or the fragment's default. */
function sampleSizes(fragment: Buffer): number[] {
  const header = contentOf(fragment, 'tfhd');
  const headerFlags = header.readUInt32BE(0) & 0xffffff;
  if (headerFlags & 1) throw new Error('Offsets must count from the fragment: mux with default_base_moof');
  const before = 8 + (headerFlags & 2 ? 4 : 0) + (headerFlags & 8 ? 4 : 0);
  const usual = headerFlags & 0x10 ? header.readUInt32BE(before) : 0;
  const run = contentOf(fragment, 'trun');
  const flags = run.readUInt32BE(0) & 0xffffff;
  const members = [0x100, 0x200, 0x400, 0x800].filter((flag) => flags & flag);
  const first = 8 + (flags & 1 ? 4 : 0) + (flags & 4 ? 4 : 0);
  return Array.from({ length: run.readUInt32BE(4) }, (_, index) =>
    flags & 0x200 ? run.readUInt32BE(first + (index * members.length + members.indexOf(0x200)) * 4) : usual,
  );
}

/** Encrypts a track of fragmented MP4, sample by sample. */
export function protectTrack(track: Buffer, keyId: string, key: string): Buffer {
  const isVideo = track.includes('avc1');
  let counter = 1n;

  /** Encrypts a sample in place and answers what a player must know of it. */
  const protectSample = (sample: Buffer): Buffer => {
    const iv = Buffer.alloc(16);
    iv.writeBigUInt64BE(counter++, 0);
    const cipher = createCipheriv('aes-128-ctr', Buffer.from(key, 'hex'), iv);
    const encrypt = (part: Buffer) => cipher.update(part).copy(part);
    const vector = iv.subarray(0, IV_BYTES);
    if (!isVideo) {
      encrypt(sample);
      return vector;
    }
    const parts: Buffer[] = [];
    for (let at = 0; at < sample.length; ) {
      const size = sample.readUInt32BE(at) + 4;
      const secret = size > CLEAR_VIDEO_BYTES + 16 ? (size - CLEAR_VIDEO_BYTES) & ~15 : 0;
      if (secret > 0) encrypt(sample.subarray(at + size - secret, at + size));
      const sizes = Buffer.alloc(6);
      sizes.writeUInt16BE(size - secret, 0);
      sizes.writeUInt32BE(secret, 2);
      parts.push(sizes);
      at += size;
    }
    const count = Buffer.alloc(2);
    count.writeUInt16BE(parts.length);
    return Buffer.concat([vector, count, ...parts]);
  };

  const protectFragment = (moof: Buffer, data: Buffer): Buffer => {
    const samples: Buffer[] = [];
    let at = 0;
    for (const size of sampleSizes(contentOf(moof, 'traf'))) {
      samples.push(protectSample(data.subarray(at, at + size)));
      at += size;
    }
    const table = box('senc', numbers(isVideo ? 2 : 0, samples.length), ...samples);
    const lengths = Buffer.from(samples.map(({ length }) => length));
    const sizes = box('saiz', numbers(0), Buffer.from([0]), numbers(samples.length), lengths);
    // The tables make the fragment longer, and both the samples and the first table are found by their distance from
    // its beginning.
    const build = (longer: number, tableAt: number) =>
      box(
        'moof',
        changed(moof, ({ name, content }) => {
          if (name !== 'traf') return undefined;
          const moved = changed(content, (part) => {
            if (part.name !== 'trun') return undefined;
            const run = Buffer.from(part.content);
            run.writeInt32BE(run.readInt32BE(8) + longer, 8);
            return box('trun', run);
          });
          return box('traf', moved, sizes, box('saio', numbers(0, 1, tableAt)), table);
        }),
      );
    const { length } = build(0, 0);
    return build(length - (moof.length + 8), length - table.length + 16);
  };

  const output: Buffer[] = [];
  let fragment: Buffer | undefined;
  for (const { name, content } of boxesIn(track)) {
    if (name === 'moof') fragment = content;
    else if (name === 'mdat' && fragment) {
      const data = Buffer.from(content);
      output.push(protectFragment(fragment, data), box('mdat', data));
    } else if (name === 'moov') output.push(box('moov', protectDescription(content, keyId)));
    else if (name === 'ftyp') output.push(box(name, content));
  }
  return Buffer.concat(output);
}
