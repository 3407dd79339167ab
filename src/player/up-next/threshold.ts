import type { ResourceMarker } from '../../api';
import { PlayerMarkerType } from '../../types';
import { convertSecondsToMilliseconds } from '../../utils';
import { getSkipMarker } from '../skip/get-skip-marker';

/** Where the credits begin, or else a share of the film: in percent, or as a fraction up to 1. */
export function getPostPlayPosition(
  markers: readonly ResourceMarker[] | undefined,
  threshold: number,
  duration: number,
): number {
  const start = getSkipMarker(markers ?? [], PlayerMarkerType.PostPlay)?.startTime;
  if (start) return convertSecondsToMilliseconds(start);
  return Math.floor((threshold > 1 ? threshold / 100 : threshold) * duration);
}
