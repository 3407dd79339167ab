import type { Library } from '../content/library';
import type { Services } from '../context';
import type { Routes } from '../http/router';
import { CLEAR_KEY } from '../media/clearKey';
import { bearer } from '../tokens';
import { authorize, deviceOf } from './authorization';
import { programmeEvents } from './live';
import { refuse } from './refusals';

const text = (value: unknown) => (typeof value === 'string' ? value : '');
const base64Url = (hex: string) => Buffer.from(hex, 'hex').toString('base64url');

// A beat whose answer got lost is sent again with the token that it had.
const REUSE_SECONDS = 60;
const BEHIND_MS = 500;

/** What players ask for: leave to play a title, its key, and word that somebody is still watching. */
export const playerRoutes = (services: Services, library: Library): Routes => ({
  'POST /register': (request) => {
    const { state, settings } = services;
    if (!state.platformTokens.holder(bearer(request.headers.authorization))) throw refuse('token');
    const expiresIn = settings.platformTokenSeconds;
    return { body: { clientToken: state.clientTokens.issue(deviceOf(request), expiresIn), expiresIn } };
  },

  'POST /authorize': (request) => ({ body: authorize(services, library, request) }),

  'POST /license': ({ body }) => {
    const licenseRefreshToken = services.state.licenseTokens.renew(text(body.licenseRefreshToken), services.settings);
    if (!licenseRefreshToken) throw refuse('token');
    return { body: { licenseRefreshToken } };
  },
  'POST /license/key': ({ headers }) => {
    if (!services.state.licenseTokens.isGood(headers['x-license-token']?.toString())) throw refuse('license');
    const key = { kty: 'oct', kid: base64Url(CLEAR_KEY.id), k: base64Url(CLEAR_KEY.value) };
    return { body: { keys: [key], type: 'temporary' } };
  },

  'POST /heartbeat': ({ body }) => {
    const { heartbeatTokens } = services.state;
    const token = text(body.heartbeatToken);
    const watching = heartbeatTokens.holder(token);
    if (!watching) throw refuse('token');
    heartbeatTokens.retire(token, REUSE_SECONDS);
    const now = services.now();
    const { events, next } = programmeEvents(services, library, watching);
    const heartbeat = heartbeatTokens.issue({ ...watching, told: now }, Number.POSITIVE_INFINITY);
    // One beat comes right behind each change.
    const nextBeatMs = Math.min(services.settings.beatSeconds * 1000, next - now + BEHIND_MS);
    return { body: { heartbeatToken: heartbeat, nextBeatMs, events } };
  },

  'POST /concurrency': ({ body }) => {
    const { streams } = services.state;
    const { maxStreams, beatSeconds } = services.settings;
    const id = text(body.streamId);
    if (body.action === 'release') streams.release(id);
    else if (!streams.keep(id, maxStreams, beatSeconds * 1000)) throw refuse('streams');
    return { status: 204 };
  },
});
