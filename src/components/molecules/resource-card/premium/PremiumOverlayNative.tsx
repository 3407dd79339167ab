/*
 * Lays a cover over a card that draws a border from theme tokens and the premium corner. The two
 * are decided independently: the border needs an unfocused card and both its colour and width,
 * while the corner depends on entitlement alone. An entitled viewer can thus still see the border.
 */
import { StyleSheet, View } from 'react-native';
import { type BorderToken, type ColorToken, type RadiusToken, themedStyles } from '../../../theme';
import { PremiumCorner, type PremiumOverlayProps } from './PremiumOverlay';

export interface PremiumOverlayNativeProps extends PremiumOverlayProps {
  borderColor?: ColorToken;
  borderWidth?: BorderToken;
  borderRadius?: RadiusToken;
  isFocused?: boolean;
}

/**
 * A colour that the theme lacks makes the border transparent, and a missing width or radius
 * becomes 0.
 */
const useBorderStyles = themedStyles(
  (theme, color: ColorToken, width: BorderToken, radius: RadiusToken | undefined) => ({
    border: {
      ...StyleSheet.absoluteFill,
      zIndex: 1,
      borderColor: theme.colors[color] ?? 'transparent',
      borderWidth: theme.borders?.[width] ?? 0,
      borderRadius: (radius && theme.radius[radius]) || 0,
    },
  }),
);

/** The premium marks of a card in a native cell, which has no box of its own to draw a border. */
export function PremiumOverlayNative({
  isEntitled = false,
  isFocused = false,
  borderColor,
  borderWidth,
  borderRadius,
  ...corner
}: PremiumOverlayNativeProps) {
  return (
    <View style={styles.cover}>
      {!isFocused && borderColor && borderWidth ? (
        <PremiumBorder color={borderColor} width={borderWidth} radius={borderRadius} />
      ) : null}
      {isEntitled ? null : <PremiumCorner {...corner} />}
    </View>
  );
}

/**
 * A component of its own because hooks may not be called conditionally: the parent mounts it only
 * when there is a border to draw.
 */
const PremiumBorder = ({ color, width, radius }: { color: ColorToken; width: BorderToken; radius?: RadiusToken }) => (
  <View style={useBorderStyles(color, width, radius).border} />
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
});
