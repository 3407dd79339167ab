import { StyleSheet } from 'react-native';
import { themedStyles } from '../../../components';

/** Layers over the player and everything that belongs to the film. */
export const useLayerStyles = themedStyles(({ colors }) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 12, pointerEvents: 'box-none' },
  opaque: { backgroundColor: colors.background5, pointerEvents: 'auto' },
}));
