import { LANGUAGES } from './reels';

// Where the parts of a manifest lie. They begin at the root of the services, so that any manifest can name them.

export const pieceAddress = (reel: string, track: string, piece: string | number) =>
  `/media/${reel}/piece/${track}/${piece}`;

export const subtitlesOf = (from: number, to: number) =>
  LANGUAGES.map((entry) => ({ ...entry, address: `/media/subtitles/${entry.language}/${from}/${to}` }));
