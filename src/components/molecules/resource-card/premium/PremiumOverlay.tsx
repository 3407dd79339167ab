import { StyleSheet, View } from 'react-native';
import { type ColorToken, type IconSizeToken, KsIcon } from '../../../theme';
import { DEFAULT_TRIANGLE_SIZE, DiagonalTriangle } from './DiagonalTriangle';

export interface PremiumCornerProps {
  iconName?: string;
  iconSize?: IconSizeToken | number;
  triangleSize?: number;
  triangleRadius?: number;
  triangleColor?: ColorToken;
}

export interface PremiumOverlayProps extends PremiumCornerProps {
  /** Nothing needs marking for a viewer who may watch. */
  isEntitled?: boolean;
}

const ICON_INSET = 0.15;

/** The triangle with its icon, in the corner of whatever holds it. */
export function PremiumCorner({
  iconName,
  iconSize,
  triangleSize = DEFAULT_TRIANGLE_SIZE,
  triangleRadius,
  triangleColor,
}: PremiumCornerProps) {
  const inset = triangleSize * ICON_INSET;
  return (
    <View style={styles.corner}>
      <DiagonalTriangle size={triangleSize} radius={triangleRadius} color={triangleColor} />
      {iconName ? (
        <View style={[styles.icon, { top: inset, left: inset }]}>
          <KsIcon iconName={iconName} size={iconSize} color="onPrimary" />
        </View>
      ) : null}
    </View>
  );
}

/** Marks a card whose record the viewer would have to buy. */
export function PremiumOverlay({ isEntitled = false, ...corner }: PremiumOverlayProps) {
  return isEntitled ? null : <PremiumCorner {...corner} />;
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
  icon: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
