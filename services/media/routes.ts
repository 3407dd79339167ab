import type { Services } from '../context';
import type { Reply, Routes } from '../http/router';
import { filmFile } from './film';
import { isReel, type Reel } from './library';
import { liveFile, readSpan } from './live';
import { pieceReply } from './pieces';
import { subtitleFile } from './subtitles';

const LONGEST_SECONDS = 12 * 3600;

const TYPES = { mpd: 'application/dash+xml', m3u8: 'application/vnd.apple.mpegurl' };

const manifest = (file: string, body: string | undefined): Reply =>
  body
    ? { headers: { 'Content-Type': file.endsWith('.mpd') ? TYPES.mpd : TYPES.m3u8 }, body }
    : { status: 404, body: { message: 'No such manifest' } };

const reelOf = (name: string): Reel => (isReel(name) ? name : 'film');
const secondsOf = (text: string) => Math.min(LONGEST_SECONDS, Math.max(0, Math.floor(Number(text)) || 0));

/** The media library: one film in several forms, for as long as anybody wants to watch. */
export const mediaRoutes = (services: Services): Routes => ({
  'GET /subtitles/:language/:from/:to': ({ params }) => {
    const body = subtitleFile(params.language, secondsOf(params.from), secondsOf(params.to));
    return body ? { headers: { 'Content-Type': 'text/vtt; charset=utf-8' }, body } : { status: 404 };
  },
  'GET /:reel/film/:seconds/:file': ({ params: { reel, seconds, file } }) =>
    manifest(file, filmFile(reelOf(reel), secondsOf(seconds), file)),

  'GET /:reel/live/:source/:span/:file': ({ params: { reel, source, span, file } }) => {
    const shown = readSpan(span);
    return manifest(file, shown && liveFile(reelOf(reel), source, shown, file, services.now()));
  },

  'GET /:reel/piece/:track/:piece': ({ params: { reel, track, piece } }) => pieceReply(reelOf(reel), track, piece),
});
