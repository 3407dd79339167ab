import {
  base64ToBytes,
  bytesToBase64,
  bytesToHex,
  bytesToUtf8,
  cryptography,
  hexToBytes,
  utf8ToBytes,
} from '../../platform/crypto';
import type { LaunchConfigResponse } from './launch-answer';

// The names are those of JSON Web Encryption.
const DEFAULT_ALGORITHM = 'A128GCM';
const IV_BYTES = 12;
const TAG_BYTES = 16;

const keyLength = (algorithm: string) => (algorithm === 'A256GCM' ? 32 : 16);

export const getContentEncryptionAlgorithm = (name?: string): string => name || DEFAULT_ALGORITHM;

export const generateSessionKeyHex = (name?: string): string =>
  bytesToHex(cryptography.randomBytes(keyLength(getContentEncryptionAlgorithm(name))));

/** The service expects the key's hexadecimal text under its public key, not the bare bytes. */
export const encryptSessionKeyForHeader = async (sessionKeyHex: string, publicKeyPem: string): Promise<string> =>
  bytesToBase64(await cryptography.rsaOaepEncrypt(publicKeyPem, utf8ToBytes(sessionKeyHex)));

/** Opens an encrypted answer: initialisation vector, ciphertext and authentication tag in one Base64 text. */
export async function decryptEncryptedConfigPayload(
  data: string,
  sessionKeyHex: string,
  name?: string,
): Promise<LaunchConfigResponse> {
  const algorithm = getContentEncryptionAlgorithm(name);
  const key = hexToBytes(sessionKeyHex);
  if (key.length !== keyLength(algorithm)) throw new Error(`Invalid session key length for ${algorithm}`);
  const bytes = base64ToBytes(data);
  if (bytes.length <= IV_BYTES + TAG_BYTES) {
    throw new Error('Encrypted payload is too short to contain IV and auth tag');
  }
  const plain = await cryptography.aesGcmDecrypt(key, bytes.slice(0, IV_BYTES), bytes.slice(IV_BYTES));
  const answer: unknown = JSON.parse(bytesToUtf8(plain));
  if (!answer || typeof answer !== 'object') throw new Error('Decrypted config payload is not a valid JSON object');
  return answer;
}
