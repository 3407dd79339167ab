import { needsSlate } from '../../../screens';
import { isAiringContent, isPlayableResourceType } from '../../../utils';
import { PlaybackSource } from '../player-rules';
import type { GateAnswer } from './series-gate';

export type Verdict = 'play' | 'slate' | 'error';

export const judge = ({ item, isChosen, hasNothing }: GateAnswer, source: PlaybackSource | undefined): Verdict => {
  if (hasNothing || (item && !isPlayableResourceType(item))) return 'error';
  if (!item) return 'play';
  if (isAiringContent(item)) {
    if (isChosen) return 'slate';
    // The guide knows what is on.
    if (source === PlaybackSource.EPG) return 'play';
  }
  return needsSlate(item, source === PlaybackSource.FromSeries) ? 'slate' : 'play';
};
