/*
 * Runs the launch configuration exchange against started services, taking the client's part with
 * Web Crypto. `wrap` encrypts a session key for the server's public key, `ask` sends it as a
 * header, and `decrypt` opens the answer with the same key. The tests share one server and its
 * settings, hence the reset before each.
 */
import { randomBytes, webcrypto } from 'node:crypto';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';

const { subtle } = webcrypto;
/**
 * The hash must match `oaepHash` in `keys.ts`; with another one the server can't unwrap the key
 * and answers 400.
 */
const OAEP = { name: 'RSA-OAEP', hash: 'SHA-256' };

let services: RunningServices;
beforeAll(async () => {
  services = await startServices({ quiet: true });
});
beforeEach(() => fetch(`${services.url}/_control/reset`, { method: 'POST' }));
afterAll(() => services.close());

const set = (settings: object) =>
  fetch(`${services.url}/_control/settings`, { method: 'POST', body: JSON.stringify(settings) });

async function wrap(sessionKey: string) {
  const pem = await (await fetch(`${services.url}/config/public-key`)).text();
  expect(pem).toContain('-----BEGIN PUBLIC KEY-----');
  // Drops the BEGIN and END lines and the line breaks, leaving the Base64 of the DER bytes that
  // the 'spki' import takes.
  const der = Buffer.from(pem.replace(/-----.*-----|\s/g, ''), 'base64');
  const key = await subtle.importKey('spki', der, OAEP, false, ['encrypt']);
  // Encrypts the hexadecimal text, not the bytes it stands for: a 16-byte key travels as 32
  // characters, which is what `readSessionKey` checks for.
  return Buffer.from(await subtle.encrypt(OAEP, key, Buffer.from(sessionKey))).toString('base64');
}

const ask = (header?: string) =>
  fetch(`${services.url}/config/launch/config?device=androidmobile&client=x`, {
    headers: header ? { 'X-Session-Key': header } : {},
  });

async function decrypt(response: Response, sessionKey: string) {
  const data = Buffer.from((await response.json()).encrypted.data, 'base64');
  const key = await subtle.importKey('raw', Buffer.from(sessionKey, 'hex'), 'AES-GCM', false, ['decrypt']);
  // The first 12 bytes are the vector. The rest is ciphertext with the tag at its end, as Web
  // Crypto expects, so a wrong key or tag rejects here.
  const plain = await subtle.decrypt({ name: 'AES-GCM', iv: data.subarray(0, 12) }, key, data.subarray(12));
  return JSON.parse(Buffer.from(plain).toString('utf8'));
}

describe('launch configuration', () => {
  it.each([16, 32])('is readable only with the session key of %i bytes that was sent', async (length) => {
    const sessionKey = randomBytes(length).toString('hex');
    const header = await wrap(sessionKey);
    const answer = await decrypt(await ask(header), sessionKey);
    const map = Object.fromEntries(
      answer.config.map((entry: { key: string; value: unknown }) => [entry.key, entry.value]),
    );
    expect(map).toMatchObject({ clientID: 'wexa-local', UmsURL: `${services.url}/ums`, showUpgrade: false });
    expect(answer.geo.country).toHaveLength(2);
    await expect(decrypt(await ask(header), randomBytes(length).toString('hex'))).rejects.toThrow();
  });

  it('is refused without a readable session key, so that a broken handshake shows', async () => {
    expect((await ask()).status).toBe(400);
    expect((await ask('AAAA')).status).toBe(400);
    // This one decrypts on the server, but the result isn't 32 or 64 hexadecimal digits, so it is
    // refused by the pattern and not by RSA.
    const rawBytes = await wrap(randomBytes(16).toString('latin1'));
    expect((await ask(rawBytes)).status).toBe(400);
  });

  it('follows the switches for plain answers, overlaid entries, geo block and a wrong tag', async () => {
    await set({ plainConfig: true, config: { showUpgrade: true, webURL: null }, geo: null });
    const plain = await (await ask()).json();
    expect(plain.config).toContainEqual({ key: 'showUpgrade', value: true });
    expect(plain.config.some((entry: { key: string }) => entry.key === 'webURL')).toBe(false);
    expect(plain).not.toHaveProperty('geo');

    // Plain answers must be off again, since only an encrypted answer has a tag to break.
    await set({ plainConfig: false, brokenConfig: true });
    const sessionKey = randomBytes(16).toString('hex');
    const broken = await ask(await wrap(sessionKey));
    expect(broken.status).toBe(200);
    await expect(decrypt(broken, sessionKey)).rejects.toThrow();

    await set({ geoBlocked: true });
    const blocked = await ask(await wrap(sessionKey));
    expect([blocked.status, (await blocked.json()).error_code]).toEqual([403, 'GEO_BLOCKED']);
  });
});
