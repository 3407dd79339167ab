export { base64ToBytes, bytesToBase64, bytesToHex, hexToBytes, utf8ToBytes } from './bytes';
export { cryptography } from './cryptography';
export type * from './types';
export { bytesToUtf8 } from './utf8';
export { randomUuid } from './uuid';
