import { type DimensionValue, View } from 'react-native';
import { useTheme } from '../../../components';
import { ShimmerBox } from '../Shimmer';

interface Props {
  width?: DimensionValue;
  height?: number;
  borderRadius?: number;
  /** Whether the line stands in the middle. */
  alignItems?: boolean;
}

/** A line of text that's still to come. */
export function ShimmerText({ width = '100%', height, borderRadius, alignItems = true }: Props) {
  const { scale } = useTheme();
  return (
    <View style={{ width: '100%', alignItems: alignItems ? 'center' : 'flex-start' }}>
      <ShimmerBox style={{ width, height: height ?? scale(16), borderRadius: borderRadius ?? scale(4) }} />
    </View>
  );
}
