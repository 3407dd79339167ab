import { useEffect, useState } from 'react';
import { nativeEvents, nativeModule, nativeView } from '../native';
import type { Airplay, AirplayRouteButtonProps } from './types';

export type * from './types';

interface ExternalPlayback {
  isAvailable(): Promise<boolean>;
}

function RouteButton(props: AirplayRouteButtonProps) {
  const [View] = useState(() => nativeView<AirplayRouteButtonProps>('AirplayRouteButton'));
  return View && <View {...props} />;
}

function useIsAvailable(): boolean {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    nativeModule<ExternalPlayback>('ExternalPlayback')
      ?.isAvailable()
      .then(setIsAvailable, () => undefined);
    const changes = nativeEvents.addListener<boolean>('ExternalPlaybackAvailabilityChanged', setIsAvailable);
    return () => changes.remove();
  }, []);
  return isAvailable;
}

export const airplay: Airplay = { RouteButton, useIsAvailable };
