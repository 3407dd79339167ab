import { requireNativeModule } from '../native';
import { base64ToBytes, bytesToBase64 } from './bytes';
import type { Cryptography } from './types';

/** The device's cryptography. Byte strings cross the bridge as Base64. */
interface NativeCryptography {
  randomBytes(length: number): string;
  aesGcmDecrypt(key: string, iv: string, data: string): Promise<string>;
  rsaOaepEncrypt(publicKeyPem: string, data: string): Promise<string>;
  hmacSha512(key: string, data: string): Promise<string>;
  aesCbcEncrypt(key: string, iv: string, data: string): Promise<string>;
  aesCbcDecrypt(key: string, iv: string, data: string): Promise<string>;
}
const native = () => requireNativeModule<NativeCryptography>('Cryptography');
const sent = bytesToBase64;

export const cryptography: Cryptography = {
  randomBytes: (length) => base64ToBytes(native().randomBytes(length)),
  aesGcmDecrypt: async (key, iv, data) => base64ToBytes(await native().aesGcmDecrypt(sent(key), sent(iv), sent(data))),
  rsaOaepEncrypt: async (publicKeyPem, data) => base64ToBytes(await native().rsaOaepEncrypt(publicKeyPem, sent(data))),
  hmacSha512: async (key, data) => base64ToBytes(await native().hmacSha512(sent(key), sent(data))),
  aesCbcEncrypt: async (key, iv, data) => base64ToBytes(await native().aesCbcEncrypt(sent(key), sent(iv), sent(data))),
  aesCbcDecrypt: async (key, iv, data) => base64ToBytes(await native().aesCbcDecrypt(sent(key), sent(iv), sent(data))),
};
