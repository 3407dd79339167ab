import { bytesToBase64, bytesToHex, cryptography, utf8ToBytes } from '../../platform/crypto';

// The names are those of JSON Web Encryption.
const DEFAULT_ALGORITHM = 'A128GCM';

export const keyLength = (algorithm: string) => (algorithm === 'A256GCM' ? 32 : 16);

export const getContentEncryptionAlgorithm = (name?: string): string => name || DEFAULT_ALGORITHM;

export const generateSessionKeyHex = (name?: string): string =>
  bytesToHex(cryptography.randomBytes(keyLength(getContentEncryptionAlgorithm(name))));

/** The service expects the key's hexadecimal text under its public key, not the bare bytes. */
export const encryptSessionKeyForHeader = async (sessionKeyHex: string, publicKeyPem: string): Promise<string> =>
  bytesToBase64(await cryptography.rsaOaepEncrypt(publicKeyPem, utf8ToBytes(sessionKeyHex)));
