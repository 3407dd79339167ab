import type { Look } from '../catalogue/types';

// What the tracks in `clip/` hold, for those who make them and those who serve them.

/** The film begins again after this time; its sound does so more often. */
export const FILM_SECONDS = 300;
export const SOUND_SECONDS = 60;
export const PIECE_SECONDS = 4;

export const QUALITIES = [
  { width: 640, height: 360, crf: '31' },
  { width: 480, height: 270, crf: '33' },
  { width: 320, height: 180, crf: '35' },
];

export const LANGUAGES = [
  { language: 'en', name: 'English' },
  { language: 'ta', name: 'தமிழ்' },
];

interface Ad {
  id: string;
  name: string;
  /** Whole pieces. */
  seconds: number;
  look: Look;
}

/** One after another in the tracks of their own. */
export const ADS: Ad[] = [
  {
    id: 'night-tea',
    name: 'Lamplight Night Tea',
    seconds: 8,
    look: { colors: ['#1b1026', '#7a3e9d', '#ffd9a0'], motif: 'table' },
  },
  {
    id: 'thursday-ferry',
    name: 'The Thursday Ferry',
    seconds: 12,
    look: { colors: ['#06222b', '#1b8a8f', '#ffe8a3'], motif: 'ship' },
  },
];

/** The film's small pictures lie in rows on one sheet, one for every few seconds. */
export const THUMBNAILS = { width: 160, height: 90, columns: 10, everySeconds: 5 };
