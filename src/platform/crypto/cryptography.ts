import { requireNativeModule } from '../native';
import { base64ToBytes, bytesToBase64 } from './bytes';
import type { Cryptography } from './types';

const native = () => requireNativeModule('Cryptography');
const sent = bytesToBase64;

export const cryptography: Cryptography = {
  randomBytes: (length) => base64ToBytes(native().randomBytes(length)),
  aesGcmDecrypt: async (key, iv, data) => base64ToBytes(await native().aesGcmDecrypt(sent(key), sent(iv), sent(data))),
  rsaOaepEncrypt: async (publicKeyPem, data) => base64ToBytes(await native().rsaOaepEncrypt(publicKeyPem, sent(data))),
  hmacSha512: async (key, data) => base64ToBytes(await native().hmacSha512(sent(key), sent(data))),
  aesCbcEncrypt: async (key, iv, data) => base64ToBytes(await native().aesCbcEncrypt(sent(key), sent(iv), sent(data))),
  aesCbcDecrypt: async (key, iv, data) => base64ToBytes(await native().aesCbcDecrypt(sent(key), sent(iv), sent(data))),
};
