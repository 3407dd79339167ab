import { constants, createCipheriv, generateKeyPair, privateDecrypt, randomBytes } from 'node:crypto';
import { promisify } from 'node:util';

const createPair = () =>
  promisify(generateKeyPair)('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });

// Made once per process, at the first request: clients fetch the public key at every start, so it needn't last.
let pair: ReturnType<typeof createPair> | undefined;
const keyPair = () => {
  pair ??= createPair();
  return pair;
};

export const publicKeyPem = async () => (await keyPair()).publicKey;

const SESSION_KEY = /^(?:[0-9a-f]{32}|[0-9a-f]{64})$/;

/** The session key of an "X-Session-Key" header, or undefined when the header isn't readable with our key. */
export async function readSessionKey(header: string): Promise<Buffer | undefined> {
  const { privateKey } = await keyPair();
  try {
    const hex = privateDecrypt(
      { key: privateKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
      Buffer.from(header, 'base64'),
    ).toString('latin1');
    return SESSION_KEY.test(hex) ? Buffer.from(hex, 'hex') : undefined;
  } catch {
    return undefined;
  }
}

/** Initialisation vector, ciphertext and authentication tag as one Base64 text. */
export function encryptAnswer(answer: unknown, sessionKey: Buffer, breakTag = false): string {
  const vector = randomBytes(12);
  const cipher = createCipheriv(sessionKey.length === 32 ? 'aes-256-gcm' : 'aes-128-gcm', sessionKey, vector);
  const content = Buffer.concat([cipher.update(JSON.stringify(answer), 'utf8'), cipher.final()]);
  const tag = cipher.getAuthTag();
  if (breakTag) tag[0] ^= 1;
  return Buffer.concat([vector, content, tag]).toString('base64');
}
