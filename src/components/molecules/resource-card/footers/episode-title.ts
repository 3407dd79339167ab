/*
 * Builds the label of an episode; a missing or zero number drops out with its word, leaving no
 * stray comma.
 */
import type { TextLookup } from './metadata-formatters';

interface EpisodeNumbers {
  seasonNumber?: number;
  episodeNumber?: number;
}

/** "Season 2, Episode 5" */
export const getSeasonEpisodeTitle = ({ seasonNumber, episodeNumber }: EpisodeNumbers, text: TextLookup): string =>
  [seasonNumber && `${text('season')} ${seasonNumber}`, episodeNumber && `${text('episode')} ${episodeNumber}`]
    .filter(Boolean)
    .join(', ');
