import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { Path, Svg } from '../vector';
import type { Airplay, AirplayRouteButtonProps } from './types';

export type * from './types';

/** What some browsers add to their video elements. */
interface AirplayVideo extends HTMLVideoElement {
  webkitShowPlaybackTargetPicker?(): void;
}
/** It's called so in every language. */
const NAME = 'AirPlay';
const AVAILABILITY_CHANGED = 'webkitplaybacktargetavailabilitychanged';

const showPicker = () => document.querySelector<AirplayVideo>('video')?.webkitShowPlaybackTargetPicker?.();

const RouteButton = ({ style, tintColor = 'white' }: AirplayRouteButtonProps) => (
  <Pressable role="button" accessibilityLabel={NAME} style={style} onPress={showPicker}>
    <Svg viewBox="0 0 24 24" width="100%" height="100%" fill={tintColor}>
      <Path d="M6 22h12l-6-6-6 6zM21 3H3a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4v-2H3V5h18v12h-4v2h4a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2z" />
    </Svg>
  </Pressable>
);

/** A browser looks for other screens only on behalf of a video. */
function useIsAvailable(): boolean {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    // Where there's such a source the engine uses it, and for that it has to keep the film from other screens.
    if (!('WebKitPlaybackTargetAvailabilityEvent' in window) || 'ManagedMediaSource' in window) return;
    const video = document.createElement('video');
    const onChange = (event: Event) =>
      setIsAvailable((event as Event & { availability?: string }).availability === 'available');
    video.addEventListener(AVAILABILITY_CHANGED, onChange);
    return () => video.removeEventListener(AVAILABILITY_CHANGED, onChange);
  }, []);
  return isAvailable;
}

export const airplay: Airplay = { RouteButton, useIsAvailable };
