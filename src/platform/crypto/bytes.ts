import type { Bytes } from './types';

export const utf8ToBytes = (text: string): Bytes => new TextEncoder().encode(text);

export const bytesToHex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

export const hexToBytes = (hex: string): Bytes => {
  if (hex.length % 2 || /[^0-9a-f]/i.test(hex)) throw new Error('Not a hexadecimal text');
  return Uint8Array.from({ length: hex.length / 2 }, (_, i) => Number.parseInt(hex.slice(2 * i, 2 * i + 2), 16));
};

// fromCharCode takes its bytes as arguments, and engines limit their number
const CHUNK_BYTES = 0x8000;
/** A text with one character for each byte. */
export const bytesToBinary = (bytes: Uint8Array): string => {
  let binary = '';
  for (let at = 0; at < bytes.length; at += CHUNK_BYTES) {
    binary += String.fromCharCode(...bytes.subarray(at, at + CHUNK_BYTES));
  }
  return binary;
};
export const bytesToBase64 = (bytes: Uint8Array): string => btoa(bytesToBinary(bytes));

/** Takes the standard and the URL-safe alphabet, with or without padding. */
export const base64ToBytes = (text: string): Bytes => {
  const binary = atob(text.replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < bytes.length; at++) bytes[at] = binary.charCodeAt(at); // a function for each byte takes its time
  return bytes;
};
