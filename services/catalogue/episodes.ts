import type { Episode, Text } from './types';

/** One line per episode: title, minutes, description. */
export const episodes = (...list: [title: Text, minutes: number, description: Text][]): Episode[] =>
  list.map(([title, minutes, description]) => ({ title, minutes, description }));
