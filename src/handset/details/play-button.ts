import type { ResourceRecord } from '../../api';
import type { TextPath, TextValues } from '../../localization';
import { isEpisode, isLiveContentType, isMovie, isSeries, isTitleToCome } from '../../utils';

export interface PlayButtonText {
  path: TextPath;
  values?: TextValues;
}

/** What the play button of a record says. Nothing while there's nothing to play yet. */
export function getPlayButtonText(resource: ResourceRecord, playable = resource): PlayButtonText | undefined {
  if (isTitleToCome(resource)) return undefined;
  const { seasonNumber, episodeNumber } = playable.seriesInfo ?? {};
  if (isEpisode(playable) && seasonNumber && episodeNumber) {
    return { path: 'uiLibrary.playSeasonEpisode', values: [seasonNumber, episodeNumber] };
  }
  if (isMovie(playable)) return { path: playable.progressOffset ? 'details.resumeMovieBtn' : 'details.playMovieBtn' };
  if (isLiveContentType(playable)) return { path: 'player.watchLive' };
  return { path: isSeries(playable) ? 'common.startWatchingBtn' : 'heroBanner.watchNow' };
}
