/*
 * Reads the position and duration from the ads store and formats what has passed and what is left:
 * 12 of 30 gives the texts for 12 and 18. Missing values count as 0.
 */
import { useAdsStore } from '../../../player';
import { formatTime } from '../../../utils';

/** The times of the current advertisement as texts. */
export function useAdDisplayTime(): { elapsedTimeText: string; remainingTimeText: string } {
  const position = useAdsStore((state) => state.currentAdPosition) ?? 0;
  const duration = useAdsStore((state) => state.adDuration) ?? 0;
  return { elapsedTimeText: formatTime(position), remainingTimeText: formatTime(duration - position) };
}
