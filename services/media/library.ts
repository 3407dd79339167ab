import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { CLEAR_KEY } from './clearKey';
import { protectTrack } from './protect';
import { ADS, FILM_SECONDS, LANGUAGES, QUALITIES, SOUND_SECONDS } from './reels';
import { readTrack, type Track } from './track';

const LIBRARY = join(process.cwd(), 'services/media/clip');

/** The film, the same film under a key, and the advertisements. */
export type Reel = 'film' | 'secret' | 'ads';

const read = (name: string) => readFileSync(join(LIBRARY, name));

const film = (change: (file: Buffer) => Buffer = (file) => file): Track[] => [
  ...QUALITIES.map(({ width, height }) => {
    const id = `video-${height}`;
    return readTrack(change(read(`${id}.mp4`)), { id, kind: 'video', width, height, seconds: FILM_SECONDS });
  }),
  ...LANGUAGES.map(({ language, name }) => {
    const id = `audio-${language}`;
    return readTrack(change(read(`${id}.mp4`)), { id, kind: 'audio', language, name, seconds: SOUND_SECONDS });
  }),
];

const ads = (): Track[] => {
  const seconds = ADS.reduce((sum, ad) => sum + ad.seconds, 0);
  return [
    ...QUALITIES.map(({ width, height }) =>
      readTrack(read(`ads-video-${height}.mp4`), { id: `video-${height}`, kind: 'video', width, height, seconds }),
    ),
    // The same music for everybody: players look for the viewer's language in each part of a film.
    ...LANGUAGES.map(({ language, name }) =>
      readTrack(read('ads-audio.mp4'), { id: `audio-${language}`, kind: 'audio', language, name, seconds }),
    ),
  ];
};

const reels: Record<Reel, () => Track[]> = {
  film: () => film(),
  secret: () => film((file) => protectTrack(file, CLEAR_KEY.id, CLEAR_KEY.value)),
  ads,
};

const kept = new Map<Reel, Track[]>();

/** The tracks of a reel, read when they are first asked for. */
export function tracksOf(reel: Reel): Track[] {
  const tracks = kept.get(reel) ?? reels[reel]();
  kept.set(reel, tracks);
  return tracks;
}

export const isReel = (name: string): name is Reel => name in reels;
export const thumbnailSheet = () => read('thumbnails.jpg');
