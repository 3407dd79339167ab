import type { ResourceRecord } from '../../../api';
import { type PlayerStoreState, playerStore, usePlayerStore, usePostPlayHelper } from '../../../player';
import { ResourceType } from '../../../types';
import { isEpisode, isLive, isMovie, isNewClip } from '../../../utils';
import { usePlayedRecord } from '../use-played-record';

/** How near the end of a record is, and what there is to follow. */
export interface Ending {
  /** It may be gone from the store already. */
  record?: Pick<ResourceRecord, 'contentType'>;
  hasNext: boolean;
  /** False once the viewer has said no to what follows. */
  shouldAutoPlay: boolean;
  postPlayThresholdReached: boolean;
  isPlaybackEnded: boolean;
}

export function useEnding() {
  const record = usePlayedRecord();
  const isPlaybackEnded = usePlayerStore((state) => state.isPlaybackEnded);
  const { hasNext, shouldAutoPlay, postPlayThresholdReached } = usePostPlayHelper();
  return { record, hasNext, shouldAutoPlay, postPlayThresholdReached, isPlaybackEnded } satisfies Ending;
}

export const shouldShowSuggestedContents = ({ record, hasNext, postPlayThresholdReached }: Ending): boolean =>
  !hasNext && postPlayThresholdReached && (isEpisode(record) || isMovie(record));

const EXTRAS: readonly (string | undefined)[] = [ResourceType.Trailer, ResourceType.TVBonus];

/** Whether the player has nothing left to show. */
export function shouldCloseOnEnd({ record, hasNext, shouldAutoPlay, isPlaybackEnded }: Ending): boolean {
  if (!isPlaybackEnded) return false;
  if (isEpisode(record)) return hasNext && !shouldAutoPlay;
  if (isNewClip(record)) return !hasNext || !shouldAutoPlay;
  return EXTRAS.includes(record?.contentType);
}

type Playing = Pick<PlayerStoreState, 'resource' | 'livePlaybackMode'>;

/** Whether what has ended can only begin anew. */
export function getShowRestartOnEnd(ending: Ending, playing: Playing = playerStore.getState()): boolean {
  const { record, hasNext, isPlaybackEnded } = ending;
  if (isMovie(record) || hasNext || !isPlaybackEnded || shouldCloseOnEnd(ending)) return false;
  if (isEpisode(record)) return !shouldShowSuggestedContents(ending);
  return !isLive(playing.resource) || playing.livePlaybackMode === 'CATCHUP';
}
