import { airplay } from '../../platform/airplay';
import type { AirplayButtonProps } from '../types';

/** Drawn only while there's another screen or loudspeaker to play on. */
export const AirplayControlButton = (props: AirplayButtonProps) =>
  airplay.useIsAvailable() ? <airplay.RouteButton {...props} /> : null;
