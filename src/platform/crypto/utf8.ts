import { bytesToBinary } from './bytes';

/** Fails when the bytes aren't UTF-8. Not every device engine has TextDecoder. */
export const bytesToUtf8 = (bytes: Uint8Array): string =>
  decodeURIComponent(bytesToBinary(bytes).replace(/[%\x80-\xff]/g, (byte) => `%${byte.charCodeAt(0).toString(16)}`));
