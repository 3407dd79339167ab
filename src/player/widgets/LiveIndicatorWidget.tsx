import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '../../components';
import { usePlayerStore } from '../store/player-store';

export interface LiveIndicatorWidgetProps {
  title?: string;
  /** The dot. */
  liveIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textProps?: TextProps;
  liveIndicatorColor?: ColorValue;
  /** The dot's colour while the viewer is behind the live edge. */
  dvrIndicatorColor?: ColorValue;
}

export function LiveIndicatorWidget({
  title,
  liveIndicatorStyle,
  containerStyle,
  textProps,
  liveIndicatorColor,
  dvrIndicatorColor,
}: LiveIndicatorWidgetProps) {
  const isBehind = usePlayerStore((state) => state.enableLiveSeek);
  const backgroundColor = (isBehind && dvrIndicatorColor) || liveIndicatorColor;
  return (
    <View style={containerStyle}>
      <View style={[liveIndicatorStyle, { backgroundColor }]} />
      <Text {...textProps}>{title}</Text>
    </View>
  );
}
