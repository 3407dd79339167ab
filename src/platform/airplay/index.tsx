import { useEffect, useState } from 'react';
import { moduleEvents, nativeModule, nativeView } from '../native';
import type { Airplay, AirplayRouteButtonProps } from './types';

export type * from './types';

function RouteButton(props: AirplayRouteButtonProps) {
  const [View] = useState(() => nativeView('AirplayRouteButton'));
  return View && <View {...props} />;
}

function useIsAvailable(): boolean {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    nativeModule('ExternalPlayback')
      ?.isAvailable()
      .then(setIsAvailable, () => undefined);
    const changes = moduleEvents('ExternalPlayback').addListener('ExternalPlaybackAvailabilityChanged', setIsAvailable);
    return () => changes.remove();
  }, []);
  return isAvailable;
}

export const airplay: Airplay = { RouteButton, useIsAvailable };
