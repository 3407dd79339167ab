import { StyleSheet, View, type ViewStyle } from 'react-native';
import { pageLooks, useEdition } from '../../app-theme';
import { scale } from '../../components';
import { useText } from '../../localization';
import { Turning } from '../../platform/animation';
import { Circle, Path, Svg } from '../../platform/vector';

const SIZE = 80;

interface Props {
  size?: number;
  /** Styles of the box that covers the parent. */
  style?: ViewStyle;
}

/** The turning ring in the middle of its parent; it also shows where there's no theme yet. */
export function Spinner({ size = scale(SIZE), style }: Props) {
  const text = useText();
  const { accent } = pageLooks[useEdition()];
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={text('names.loading')} style={[styles.cover, style]}>
      <Turning style={{ width: size, height: size }}>
        <Svg width={size} height={size} viewBox="0 0 80 80" fill="none">
          <Circle cx={40} cy={40} r={26} stroke="#FFFFFF" strokeOpacity={0.18} strokeWidth={5} />
          <Path d="M40 14a26 26 0 0 1 26 26" stroke={accent} strokeWidth={5} strokeLinecap="round" />
        </Svg>
      </Turning>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
});
