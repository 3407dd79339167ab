import { cryptography } from './cryptography';

/** Gives the script environment a secure random source, where it has none of its own. */
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= (array) => {
  if (array) {
    new Uint8Array(array.buffer, array.byteOffset, array.byteLength).set(cryptography.randomBytes(array.byteLength));
  }
  return array;
};
