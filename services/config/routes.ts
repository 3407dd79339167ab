import { createHash } from 'node:crypto';
import type { Services } from '../context';
import type { Routes } from '../http/router';
import { encryptAnswer, publicKeyPem, readSessionKey } from './keys';
import { launchConfig } from './launchConfig';

const refuse = (code: string, message: string, status = 400) => ({ status, body: { error_code: code, message } });

export const configRoutes = (services: Services): Routes => ({
  'GET /public-key': async () => ({
    body: await publicKeyPem(),
    headers: { 'Content-Type': 'application/x-pem-file' },
  }),

  'GET /launch/config': async ({ headers, notes }) => {
    const { settings } = services;
    if (settings.geoBlocked) return refuse('GEO_BLOCKED', 'Not available in this country', 403);

    const header = headers['x-session-key'];
    if (!header) {
      // A client whose handshake failed asks without a key. Answering it would hide the failure.
      if (!settings.plainConfig)
        return refuse('SESSION_KEY_MISSING', 'Ask with "X-Session-Key", or switch on plainConfig');
      return { body: launchConfig(services) };
    }
    const sessionKey = await readSessionKey(String(header));
    if (!sessionKey) return refuse('SESSION_KEY_UNREADABLE', 'The session key was not encrypted for this public key');
    // Lets the readers of the log tell one session key from another without seeing it.
    notes.sessionKeyHash = createHash('sha256').update(sessionKey).digest('hex');
    if (settings.plainConfig) return { body: launchConfig(services) };
    return { body: { encrypted: { data: encryptAnswer(launchConfig(services), sessionKey, settings.brokenConfig) } } };
  },
});
