import type { ResourceMarker } from '../../api';
import type { PlayerMarkerType } from '../../types';

export const getSkipMarker = (markers: readonly ResourceMarker[], type: PlayerMarkerType): ResourceMarker | undefined =>
  markers.find((marker) => marker.type === type);
