import type { DimensionValue } from 'react-native';
import { View } from 'react-native';
import { useTheme } from '../../components';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
}

/** The faint line between rows. */
export function TranslucentView({ width = '100%', height = '100%' }: Props) {
  const { colors } = useTheme();
  return <View style={{ width, height, backgroundColor: colors.highlight4, opacity: 0.07 }} />;
}
