import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AirplayRouteButtonProps {
  style?: StyleProp<ViewStyle>;
  tintColor?: string;
  /** Lists screens before loudspeakers. */
  prioritizesVideoDevices?: boolean;
}

export interface Airplay {
  /** The system's own button, with which the viewer picks where to play. */
  RouteButton: ComponentType<AirplayRouteButtonProps>;
  /** Whether there's any other place to play. */
  useIsAvailable: () => boolean;
}
