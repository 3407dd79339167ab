import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const TURN_MS = 1535;

export interface TurningProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}
