import { breaksOf } from '../ads/breaks';
import { isEntitled, passAskedBy } from '../content/entitled';
import type { Library } from '../content/library';
import type { Services } from '../context';
import type { ServiceRequest } from '../http/router';
import { filmAddress } from '../media/film';
import { spanAddress } from '../media/live';
import { thumbnailGrid } from '../media/thumbnails';
import { bearer } from '../tokens';
import { type LiveStream, liveStream, modeOf } from './live';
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

const iso = (time: number) => new Date(time).toISOString();

const liveFacts = ({ type, start, end }: LiveStream) => ({
  liveEventType: type,
  pgmStartTime: iso(start),
  pgmEndTime: iso(end),
  liveStartTime: iso(start),
  liveEndTime: iso(end),
});

/** Lets a viewer watch a title, or says why not. */
export function authorize(services: Services, library: Library, request: ServiceRequest) {
  const { state, settings, url } = services;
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

  const mode = modeOf(body.playbackMode);
  const live = liveStream(services, library, contentId, mode, Date.parse(text(body.liveStartTime)));
  const asked = live ? live.pass : passAskedBy(record);
  if (!isEntitled(asked, passes)) throw refuse('pass');
  const seconds = Number(record.rt);
  if (!live && !seconds) throw refuse('unknown', 'Nothing to play');

  const beatMs = settings.beatSeconds * 1000;
  const streamId = state.streams.start({ owner, device, contentId }, settings.maxStreams, beatMs);
  if (!streamId) throw refuse('streams');

  const hasAds = !live && breaksOf(library, contentId, settings).length > 0;
  // What needs a pass comes under a key. That, and films with advertisements, exist in one form only.
  const reel = asked ? 'secret' : 'film';
  const hls = body.mediaType === 'HLS' && !asked && !hasAds;
  const address = live
    ? spanAddress(reel, contentId, live.span, hls ? 'live.m3u8' : 'live.mpd')
    : filmAddress(reel, seconds, hls ? 'film.m3u8' : 'film.mpd');
  return {
    contentID: contentId,
    contentURL: url + address,
    mediaType: hls ? 'HLS' : 'DASH',
    drmType: asked ? 'CLEARKEY' : 'NONE',
    ...(asked && {
      licenseURL: `${url}/player/license/key`,
      licenseRefreshToken: state.licenseTokens.issue(contentId, settings),
    }),
    ...(hasAds && {
      isSSAIEnabled: true,
      ssaiAdProvider: 'mediatailor',
      custom: { mtSessionUrl: `${url}/ads/session/${contentId}`, adParams: { title: contentId } },
    }),
    streamId,
    heartbeatFlag: true,
    heartbeatToken: state.heartbeatTokens.issue(
      { contentId, mode: live && mode, told: services.now() },
      Number.POSITIVE_INFINITY,
    ),
    ...(live ? liveFacts(live) : { keyframe: { name: 'keyframes', ...thumbnailGrid(seconds) } }),
  };
}
