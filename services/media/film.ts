/*
 * Serves a film's manifests by file name: DASH, the HLS master, or a playlist for subtitles or one
 * track. Unknown names give undefined.
 */
import { dashFilm } from './dash';
import { hlsMaster, hlsPlaylist, hlsSubtitles } from './hls';
import { type Reel, tracksOf } from './library';

export const filmAddress = (reel: Reel, seconds: number, file: 'film.mpd' | 'film.m3u8') =>
  `/media/${reel}/film/${seconds}/${file}`;

const SUBTITLES = /^subtitles-(\w+)\.m3u8$/;

/** A manifest of the film, as long as the title that it stands for. */
export function filmFile(reel: Reel, seconds: number, file: string): string | undefined {
  if (file === 'film.mpd') return dashFilm([{ id: 'film', reel, from: 0, to: seconds, subtitles: true }]);
  // The master names its playlists without a folder, so players ask for them here, and the
  // branches below must know those names.
  if (file === 'film.m3u8') return hlsMaster(reel, true);
  const [, language] = file.match(SUBTITLES) ?? [];
  if (language) return hlsSubtitles(language, seconds);
  const track = tracksOf(reel).find(({ id }) => file === `${id}.m3u8`);
  return track && hlsPlaylist(reel, track, { from: 0, to: seconds, ended: true });
}
