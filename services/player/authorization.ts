import { isEntitled } from '../content/entitled';
import type { Library } from '../content/library';
import type { RawRecord } from '../content/records';
import type { Services } from '../context';
import type { ServiceRequest } from '../http/router';
import { bearer } from '../tokens';
import { refuse } from './refusals';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The device that a player's request comes from. */
export const deviceOf = ({ body }: ServiceRequest) => {
  const { id } = (body.platformClient ?? {}) as { id?: unknown };
  if (!text(id)) throw refuse('token', 'The request names no device');
  return text(id);
};

/** Who wants to watch, by the viewer's own token. */
const viewerOf = ({ state }: Services, { headers }: ServiceRequest) => {
  if (!state.platformTokens.holder(bearer(headers.authorization))) throw refuse('token', 'No valid platform token');
  const holder = state.contentTokens.holder(headers['x-authorization']?.toString());
  if (!holder) throw refuse('token', "No valid token of the viewer's");
  return { owner: holder.accountId || holder.contactID, passes: state.accounts.byId(holder.accountId)?.passes ?? [] };
};

/** Where a title's stream lies. What needs a pass comes protected, in the one form that there is of it. */
const streamOf = ({ url, state, settings }: Services, record: RawRecord, mediaType: string) => {
  if (record.pr) {
    return {
      contentURL: `${url}/media/protected/clip.mpd`,
      mediaType: 'DASH',
      drmType: 'CLEARKEY',
      licenseURL: `${url}/player/license/key`,
      licenseRefreshToken: state.licenseTokens.issue(record.id, settings),
    };
  }
  const hls = mediaType === 'HLS';
  return {
    contentURL: hls ? `${url}/media/hls/master.m3u8` : `${url}/media/dash/clip.mpd`,
    mediaType: hls ? 'HLS' : 'DASH',
    drmType: 'NONE',
  };
};

/** Lets a viewer watch a title, or says why not. */
export function authorize(services: Services, library: Library, request: ServiceRequest) {
  const { state, settings } = services;
  const { body, headers } = request;
  const device = deviceOf(request);
  const { owner, passes } = viewerOf(services, request);
  if (state.clientTokens.holder(headers['x-client-token']?.toString()) !== device) {
    throw refuse('token', 'The device is not registered');
  }
  const contentId = text(body.mediaID);
  const record = library.find(contentId);
  if (!record) throw refuse('unknown');
  const reason = settings.unplayable[contentId];
  if (reason) throw refuse(reason);
  if (!isEntitled(record, passes)) throw refuse('pass');
  const beatMs = settings.beatSeconds * 1000;
  const streamId = state.streams.start({ owner, device, contentId }, settings.maxStreams, beatMs);
  if (!streamId) throw refuse('streams');

  return {
    contentID: contentId,
    ...streamOf(services, record, text(body.mediaType)),
    streamId,
    heartbeatFlag: true,
    heartbeatToken: state.heartbeatTokens.issue({ contentId }, Number.POSITIVE_INFINITY),
  };
}
