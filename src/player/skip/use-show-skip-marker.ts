import { useSyncExternalStore } from 'react';
import type { ResourceMarker } from '../../api';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { usePostPlayStore } from '../up-next/post-play-store';
import { isValidMarker, SkipMarkerOptionType } from './skip-markers';

const subscribe = (onChange: () => void) => {
  const ends = [playerStore, usePostPlayStore, playerAdsStore].map((store) => store.subscribe(onChange));
  return () => {
    for (const end of ends) end();
  };
};

/** The first valid marker. Its caller is drawn again when that is another one, not at every report of the player. */
const useValidMarker = (markers: readonly ResourceMarker[] | undefined, option: SkipMarkerOptionType) =>
  useSyncExternalStore(subscribe, () => markers?.find((marker) => isValidMarker(marker, option)));

export function useShowSkipMarker(markers?: readonly ResourceMarker[]) {
  const skipMarker = useValidMarker(markers, SkipMarkerOptionType.DISPLAY_MARKERS);
  const nonDisplaySkipMarker = useValidMarker(markers, SkipMarkerOptionType.NON_DISPLAY_MARKERS);
  return { skipMarker, nonDisplaySkipMarker, isValidMarker };
}
