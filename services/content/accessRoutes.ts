import type { Services } from '../context';
import type { Reply, Routes } from '../http/router';
import type { Envelope } from './envelope';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The OAuth address: clients get the platform's token for their own identity. */
export const issuePlatformToken = (services: Services, body: Record<string, unknown>): Reply => {
  const known =
    body.grant_type === 'client_credentials' &&
    body.client_id === 'wexa-local' &&
    body.client_secret === 'wexa-local' &&
    body.audience === 'vantel-service';
  if (!known) return { status: 401, body: { error: 'invalid_client' } };
  const seconds = services.settings.platformTokenSeconds;
  return {
    body: {
      access_token: services.state.platformTokens.issue('client', seconds),
      expires_in: seconds,
      token_type: 'Bearer',
    },
  };
};

export const accessRoutes = (services: Services, envelope: Envelope): Routes => ({
  // For viewers who aren't signed in: what they watch is kept by device.
  'POST /platform/access/token': ({ body }) => {
    const deviceId = text(body.deviceId);
    if (!deviceId) throw envelope.error(400, 'No device identifier');
    const expiry = services.settings.contentTokenSeconds;
    const holder = { accountId: '', contactID: `device-${deviceId}` };
    return envelope.ok({ token: services.state.contentTokens.issue(holder, expiry), expiry });
  },

  'GET /device/location/lookup': () => envelope.ok(services.settings.geo ?? {}),
});
