import type { Shaka, ShakaPlayer } from './shaka';

/** Some texts begin with a mark of three bytes. */
const LOOKED_AT = [3, 20] as const;
const isLetter = (byte: number) => (byte >= 0x20 && byte < 0x7f) || byte === 0x0a || byte === 0x0d || byte === 0x09;
const isText = (bytes: Uint8Array) => bytes.subarray(...LOOKED_AT).every(isLetter);

const LONG_BOX = 1;
/** MP4 is a row of boxes, each with its length in front. */
const isWholeMp4 = (bytes: Uint8Array) => {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  let end = 0;
  while (end + 8 <= bytes.length) {
    const length = view.getUint32(end);
    const size = length === LONG_BOX && end + 16 <= bytes.length ? view.getUint32(end + 12) : length;
    // The last one may reach to the end without saying so.
    if (size < 8) return size === 0 && end > 0;
    end += size;
  }
  return end > 0 && end <= bytes.length;
};

/**
 * In place of a piece, a network may send its sign-in page, and a service its excuse or a part, as if all were well. The
 * engine would find no picture in it and jump to the next piece, up to the end of the film. Refused, it's asked for again.
 */
export const refuseGarbage = (shaka: Shaka, player: ShakaPlayer) => {
  player.getNetworkingEngine()?.registerResponseFilter((type, { data }, context) => {
    const { stream, segment } = context ?? {};
    if (type !== shaka.net.NetworkingEngine.RequestType.SEGMENT || stream?.type === 'text') return;
    const bytes = ArrayBuffer.isView(data)
      ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
      : new Uint8Array(data);
    // A piece that's enciphered as a whole shows its boxes only later.
    const isMp4 = segment && !('aesKey' in segment && segment.aesKey) && stream?.mimeType.endsWith('/mp4');
    if (isText(bytes) || (isMp4 && !isWholeMp4(bytes))) throw new Error('Something else came in place of a piece');
  });
};
