import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsLinearGradients, KsSvg, useTheme } from '../../theme';

export interface KsAppBackgroundProps {
  /** Names a record of the theme's backgrounds. Without one the plain background colour is drawn. */
  styleKey?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fills a screen or a tile with a gradient, a vector image or a colour. */
export function KsAppBackground({ styleKey, style, children }: KsAppBackgroundProps) {
  const { atoms, colors } = useTheme();
  const record = styleKey ? atoms.appBackground?.[styleKey] : undefined;

  if (record?.backgroundGradient) {
    return (
      <KsLinearGradients gradientToken={record.backgroundGradient} style={[styles.fill, style]}>
        {children}
      </KsLinearGradients>
    );
  }
  const image = record?.backgroundSvgImage;
  const colorToken = (!image && record?.backgroundColor) || 'background';
  return (
    <View style={[styles.fill, { backgroundColor: colors[colorToken] }, style]}>
      {image ? <KsSvg svgName={image} width="100%" height="100%" style={StyleSheet.absoluteFill} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
