/*
 * Decrypts a configuration answer with AES-GCM and parses it, and throws at the first check that
 * fails.
 */
import { base64ToBytes, bytesToUtf8, cryptography, hexToBytes } from '../../platform/crypto';
import type { LaunchConfigResponse } from './launch-answer';
import { getContentEncryptionAlgorithm, keyLength } from './session-key';

const IV_BYTES = 12;
const TAG_BYTES = 16;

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
  // 12 + 16 = 28 bytes would leave no ciphertext, so 29 is the least that passes.
  if (bytes.length <= IV_BYTES + TAG_BYTES) {
    throw new Error('Encrypted payload is too short to contain IV and auth tag');
  }
  // The tag stays attached to the ciphertext: the second slice runs to the end.
  const plain = await cryptography.aesGcmDecrypt(key, bytes.slice(0, IV_BYTES), bytes.slice(IV_BYTES));
  const answer: unknown = JSON.parse(bytesToUtf8(plain));
  // `typeof null` is 'object', hence the separate test for an empty value.
  if (!answer || typeof answer !== 'object') throw new Error('Decrypted config payload is not a valid JSON object');
  return answer;
}
