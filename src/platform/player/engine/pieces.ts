import type { Shaka, ShakaPlayer } from './shaka';

/** Some texts begin with a mark of three bytes. */
const LOOKED_AT = [3, 20] as const;
const isLetter = (byte: number) => (byte >= 0x20 && byte < 0x7f) || byte === 0x0a || byte === 0x0d || byte === 0x09;
const isText = (data: ArrayBuffer | ArrayBufferView) => {
  const bytes = ArrayBuffer.isView(data)
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
    : new Uint8Array(data);
  return bytes.subarray(...LOOKED_AT).every(isLetter);
};

/**
 * In place of a piece, a network may send its sign-in page, and a service its excuse, as if all were well. The engine
 * would find no picture in it and jump to the next piece, up to the end of the film. Refused, it's asked for again.
 */
export const refuseText = (shaka: Shaka, player: ShakaPlayer) => {
  player.getNetworkingEngine()?.registerResponseFilter((type, { data }, context) => {
    const isPiece = type === shaka.net.NetworkingEngine.RequestType.SEGMENT && context?.stream?.type !== 'text';
    if (isPiece && isText(data)) throw new Error('A text has come in place of a piece of the film');
  });
};
