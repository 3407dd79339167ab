import { base64ToBytes } from './bytes';
import type { Bytes, Cryptography } from './types';

const withKey = async (
  algorithm: string | HmacImportParams,
  usage: KeyUsage,
  key: Bytes,
  run: (key: CryptoKey) => Promise<ArrayBuffer>,
) => new Uint8Array(await run(await crypto.subtle.importKey('raw', key, algorithm, false, [usage])));

const pemToBytes = (pem: string) => {
  const body = /-----BEGIN PUBLIC KEY-----([\s\S]+?)-----END PUBLIC KEY-----/.exec(pem)?.[1];
  if (!body) throw new Error('Not a PEM public key');
  return base64ToBytes(body.replace(/\s+/g, ''));
};

export const cryptography: Cryptography = {
  randomBytes: (length) => crypto.getRandomValues(new Uint8Array(length)),
  aesGcmDecrypt: (key, iv, data) =>
    withKey('AES-GCM', 'decrypt', key, (k) => crypto.subtle.decrypt({ name: 'AES-GCM', iv }, k, data)),
  rsaOaepEncrypt: async (publicKeyPem, data) => {
    const algorithm = { name: 'RSA-OAEP', hash: 'SHA-256' };
    const key = await crypto.subtle.importKey('spki', pemToBytes(publicKeyPem), algorithm, false, ['encrypt']);
    return new Uint8Array(await crypto.subtle.encrypt(algorithm, key, data));
  },
  hmacSha512: (key, data) =>
    withKey({ name: 'HMAC', hash: 'SHA-512' }, 'sign', key, (k) => crypto.subtle.sign('HMAC', k, data)),
  aesCbcEncrypt: (key, iv, data) =>
    withKey('AES-CBC', 'encrypt', key, (k) => crypto.subtle.encrypt({ name: 'AES-CBC', iv }, k, data)),
  aesCbcDecrypt: (key, iv, data) =>
    withKey('AES-CBC', 'decrypt', key, (k) => crypto.subtle.decrypt({ name: 'AES-CBC', iv }, k, data)),
};
