import { needsSlate } from '../../../screens';
import { isAiringContent, isPlayableResourceType } from '../../../utils';
import { PlaybackSource } from '../player-rules';
import type { GateAnswer } from './series-gate';

export type Verdict = 'play' | 'slate' | 'error';

export const judge = ({ item, isChosen, hasNothing }: GateAnswer, source: PlaybackSource | undefined): Verdict => {
  if (hasNothing || (item && !isPlayableResourceType(item))) return 'error';
  if (!item) return 'play';
  return (isChosen && isAiringContent(item)) || needsSlate(item, source === PlaybackSource.FromSeries)
    ? 'slate'
    : 'play';
};
