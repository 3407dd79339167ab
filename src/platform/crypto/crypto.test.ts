import { describe, expect, it } from 'vitest';
import {
  base64ToBytes,
  bytesToBase64,
  bytesToHex,
  bytesToUtf8,
  cryptography,
  hexToBytes,
  randomUuid,
  utf8ToBytes,
} from '.';

const KEY = hexToBytes('000102030405060708090a0b0c0d0e0f');
const exportPem = async (key: CryptoKey) => {
  const lines = bytesToBase64(new Uint8Array(await crypto.subtle.exportKey('spki', key))).match(/.{1,64}/g) ?? [];
  return `-----BEGIN PUBLIC KEY-----\n${lines.join('\n')}\n-----END PUBLIC KEY-----\n`;
};

describe('cryptography', () => {
  it('decrypts AES-GCM with the tag behind the cipher text, and refuses a changed one', async () => {
    // published vector: 128-bit key of zeros, iv of zeros, one block of zeros
    const zeros = new Uint8Array(16);
    const sealed = hexToBytes('0388dace60b6a392f328c2b971b2fe78ab6e47d42cec13bdf53a67b21257bddf');
    expect(await cryptography.aesGcmDecrypt(zeros, new Uint8Array(12), sealed)).toEqual(zeros);
    sealed[0] ^= 1;
    await expect(cryptography.aesGcmDecrypt(zeros, new Uint8Array(12), sealed)).rejects.toThrow();
  });

  it('encrypts for the owner of an RSA key given as PEM', async () => {
    const algorithm = { name: 'RSA-OAEP', hash: 'SHA-256', modulusLength: 2048, publicExponent: hexToBytes('010001') };
    const pair = await crypto.subtle.generateKey(algorithm, true, ['encrypt', 'decrypt']);
    const sent = await cryptography.rsaOaepEncrypt(await exportPem(pair.publicKey), utf8ToBytes('00ff'));
    expect(bytesToUtf8(new Uint8Array(await crypto.subtle.decrypt('RSA-OAEP', pair.privateKey, sent)))).toBe('00ff');
    await expect(cryptography.rsaOaepEncrypt('<html>not found</html>', KEY)).rejects.toThrow('Not a PEM public key');
  });

  it('signs with HMAC-SHA512 and returns from AES-CBC what went in', async () => {
    const signature = await cryptography.hmacSha512(utf8ToBytes('Jefe'), utf8ToBytes('what do ya want for nothing?'));
    expect(bytesToHex(signature)).toBe(
      '164b7a7bfcf819e2e395fbe73b56e0a387bd64222e831fd610270cd7ea2505549758bf75c05a994a6d034f65f8f0e6fdcaeab1a34d4a6b4b636e070a38bce737',
    );
    const sealed = await cryptography.aesCbcEncrypt(KEY, KEY, utf8ToBytes('தமிழ்'));
    expect(bytesToUtf8(await cryptography.aesCbcDecrypt(KEY, KEY, sealed))).toBe('தமிழ்');
  });
});

describe('bytes', () => {
  it('go through Base64 and hexadecimal unchanged, long ones too', () => {
    const bytes = Uint8Array.from({ length: 40_000 }, (_, i) => (i * 31) & 0xff);
    const hex = bytesToHex(bytes);
    expect(bytesToHex(base64ToBytes(bytesToBase64(bytes)))).toBe(hex);
    expect(bytesToHex(hexToBytes(hex))).toBe(hex);
  });

  it('refuse broken texts and take the URL-safe alphabet', () => {
    expect(base64ToBytes('-_8')).toEqual(Uint8Array.of(0xfb, 0xff));
    expect(() => hexToBytes('0g')).toThrow();
    expect(() => hexToBytes('012')).toThrow();
    expect(() => bytesToUtf8(Uint8Array.of(0xff))).toThrow();
  });

  it('make identifiers of version 4', () => {
    expect(randomUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  });
});
