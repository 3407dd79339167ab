import type { ResourceMarker } from '../../api';
import { PlayerMarkerType } from '../../types';
import { convertSecondsToMilliseconds } from '../../utils';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { usePostPlayStore } from '../up-next/post-play-store';

/** Markers that steer the player, and have no button. */
export const NON_DISPLAY_MARKERS_TYPES: readonly string[] = [PlayerMarkerType.PostPlay];

export const SkipMarkerOptionType = Object.freeze({
  DISPLAY_MARKERS: 'display_markers',
  NON_DISPLAY_MARKERS: 'non_display_markers',
} as const);
export type SkipMarkerOptionType = (typeof SkipMarkerOptionType)[keyof typeof SkipMarkerOptionType];

/** Whether the film is in a marker's stretch now, and nothing more important is going on. */
export function isValidMarker(
  marker: ResourceMarker | undefined,
  option: SkipMarkerOptionType = SkipMarkerOptionType.DISPLAY_MARKERS,
): boolean {
  if (!marker?.type) return false;
  const isDisplayed = !NON_DISPLAY_MARKERS_TYPES.includes(marker.type);
  if (isDisplayed !== (option === SkipMarkerOptionType.DISPLAY_MARKERS)) return false;

  const { playbackState, isPlaybackEnded, isSeeking, seekedPosition, currentPosition } = playerStore.getState();
  if ((playbackState !== 'STARTED' && playbackState !== 'PAUSED') || isPlaybackEnded) return false;
  if (playerAdsStore.getState().isAdPlaying) return false;
  const { postPlayThresholdReached, postPlayDismissed } = usePostPlayStore.getState();
  if (postPlayThresholdReached && postPlayDismissed === false) return false;

  // Where the viewer wants to go counts before the player is there.
  const position = (isSeeking ? seekedPosition : undefined) ?? currentPosition;
  const [start, end] = [marker.startTime, marker.endTime].map(convertSecondsToMilliseconds);
  return start <= position && position < end;
}
