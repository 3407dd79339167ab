/*
 * Runs the launch configuration query through the application's store against a fake service, and
 * tries the opening of encrypted payloads by itself. Each call of ask sets up a service,
 * initialises the shared SDK instance again and only then dispatches the query. Encrypted replies
 * are made with the key that the request itself carried, so a case passes only if both sides agree
 * on key, cipher and byte layout.
 */
import { createCipheriv, generateKeyPairSync, privateDecrypt, randomBytes } from 'node:crypto';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService, type SeenRequest } from '../../../test/fake-service';
import { store } from '../../store';
import { ClientAPISDKInstance } from './client-api-sdk';
import { decryptEncryptedConfigPayload } from './encrypted-answer';

/**
 * One pair serves the whole run: the client gets the public half, the private half plays the
 * service.
 */
const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const publicKeyPem = publicKey.export({ type: 'spki', format: 'pem' }) as string;

/**
 * The header is base64 of an RSA-OAEP block with SHA-256. What comes out is the key's hexadecimal
 * text, not its bytes.
 */
const readKey = ({ headers }: SeenRequest) =>
  privateDecrypt({ key: privateKey, oaepHash: 'sha256' }, Buffer.from(headers['x-session-key'], 'base64')).toString();

const encrypt = (text: string, keyHex: string) => {
  const key = Buffer.from(keyHex, 'hex');
  const iv = randomBytes(12);
  const cipher = createCipheriv(key.length === 32 ? 'aes-256-gcm' : 'aes-128-gcm', key, iv);
  // Nonce, ciphertext, tag, in this order; the tag can be read only after final(). The text '{}'
  // gives 12 + 2 + 16 = 30 bytes before base64.
  return Buffer.concat([iv, cipher.update(text), cipher.final(), cipher.getAuthTag()]).toString('base64');
};

/**
 * Of two equal keys the later one wins, the null entry is skipped, and false must survive as a
 * value.
 */
const answer = {
  config: [
    { key: 'catalogURL', value: 'https://old.example' },
    { key: 'catalogURL', value: 'https://new.example' },
    null,
    { key: 'showUpgrade', value: false },
  ],
  geo: { country: 'NZ', group: 'Nz', zip: '1010' },
};
/**
 * Country and group come out in lower case; the absent region and city become empty strings.
 */
const adapted = {
  appConfig: { catalogURL: 'https://new.example', showUpgrade: false },
  geoConfig: { countryCode: 'nz', region: '', group: 'nz', city: '', zip: '1010' },
};
const encrypted = (request: SeenRequest) => ({
  body: { encrypted: { data: encrypt(JSON.stringify(answer), readKey(request)) } },
});

/** Asks a service that answers the configuration as given. */
async function ask(
  reply: (request: SeenRequest) => FakeReply,
  { key = { body: publicKeyPem } as FakeReply, contentEncryption = undefined as string | undefined, proxy = '' } = {},
) {
  const service = fakeService((request) => (request.path === '/key' ? key : reply(request)));
  ClientAPISDKInstance.init(
    {
      appConfigUrl: 'https://config.example/base',
      secureHandshake: { enabled: true, rsaPublicKeyUrl: 'https://config.example/key', contentEncryption },
    },
    proxy,
  );
  const call = ClientAPISDKInstance.appConfig.endpoints.getAppConfig.initiate({ device: 'iosmobile', client: 'a b' });
  const result = await store.dispatch(call);
  // The request for the key is dropped, so requests[0] is the one for the configuration.
  return { ...result, service, requests: service.requests.filter(({ path }) => path !== '/key') };
}

afterEach(() => vi.unstubAllGlobals());

describe('launch configuration', () => {
  it.each([
    [undefined, 32],
    ['A256GCM', 64],
  ])('is read with a session key of its own (%s)', async (contentEncryption, length) => {
    const first = await ask(encrypted, { contentEncryption });
    // The same question again must reach the service again, with a fresh key.
    const second = await ask(encrypted, { contentEncryption });
    expect(first.data).toEqual(adapted);
    expect(second.data).toEqual(adapted);
    const [request] = first.requests;
    expect(request).toMatchObject({ path: '/base/launch/config', params: { device: 'iosmobile', client: 'a b' } });
    // These headers come from the platform helpers, not from the question, hence android beside
    // iosmobile.
    expect(request.headers).toMatchObject({ 'x-device-type': 'androidmobile', 'x-app-store-type': 'android' });
    // Two digits a byte: 16 bytes give 32, the 32 bytes of A256GCM give 64.
    expect(readKey(request)).toMatch(new RegExp(`^[0-9a-f]{${length}}$`));
    expect(readKey(request)).not.toBe(readKey(second.requests[0]));
  });

  it.each([
    ['an unreachable key', { status: 500 }],
    ['a key that is none', { body: '<html>' }],
  ])('is asked for in plain after %s', async (_name, key) => {
    const { data, requests } = await ask(() => ({ body: answer }), { key });
    expect(data).toEqual(adapted);
    expect(requests[0].headers).not.toHaveProperty('x-session-key');
    // The failed handshake left no session key to open this with, so it must end as an error.
    const closed = await ask(() => ({ body: { encrypted: { data: 'AAAA' } } }), { key });
    expect(closed.error).toMatchObject({ error: 'Encrypted config response received without a session key' });
  });

  it('fails with the reason', async () => {
    const blocked = await ask(() => ({ status: 451, body: { error_code: 'GEO_BLOCKED' } }));
    expect(blocked.error).toEqual({ status: 'CUSTOM_ERROR', error: 'GEO_BLOCKED' });
    expect((await ask(() => ({ status: 503, body: {} }))).error).toMatchObject({ status: 503 });
    // Encrypted under another key than the one the request sent, so opening it fails; the case
    // asks only for some message that isn't empty.
    const wrongKey = () => ({ body: { encrypted: { data: encrypt('{}', '00'.repeat(16)) } } });
    expect((await ask(wrongKey)).error).toMatchObject({ status: 'CUSTOM_ERROR', error: expect.stringMatching(/./) });
    expect((await ask(() => ({ body: 'null' }))).error).toMatchObject({ status: 'CUSTOM_ERROR' });
  });

  it('leaves out what the service leaves out', async () => {
    // An empty list still gives an empty appConfig, a missing one gives none.
    expect((await ask(() => ({ body: { config: [] } }))).data).toEqual({ appConfig: {} });
    expect((await ask(() => ({ body: {} }))).data).toEqual({});
  });

  it('leads every address through the proxy', async () => {
    const { data, requests } = await ask(() => ({ body: answer }), { proxy: 'http://proxy/' });
    expect(data).toMatchObject({ appConfig: { catalogURL: 'http://proxy/new.example', showUpgrade: false } });
    expect(requests[0].url).toContain('http://proxy/config.example/base/launch/config');
  });
});

// No algorithm is passed, so A128GCM with its 16 bytes applies and a key of 32 is refused. 28
// bytes are nonce and tag alone, 12 + 16, with no ciphertext between them.
it.each([
  [
    'a key of another length',
    encrypt('{}', '00'.repeat(16)),
    '00'.repeat(32),
    'Invalid session key length for A128GCM',
  ],
  ['28 bytes', Buffer.alloc(28).toString('base64'), '00'.repeat(16), 'too short'],
  ['a payload that is no object', encrypt('null', '00'.repeat(16)), '00'.repeat(16), 'not a valid JSON object'],
])('refuses %s', async (_name, data, key, message) => {
  await expect(decryptEncryptedConfigPayload(data, key)).rejects.toThrow(message);
});
