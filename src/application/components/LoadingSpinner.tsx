import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '../../components';
import { Spinner } from './Spinner';

interface Props {
  isLoading: boolean;
  style?: StyleProp<ViewStyle>;
  size?: number;
  backgroundColor?: string;
}

/** Covers its parent while something is on its way. */
export function LoadingSpinner({ isLoading, style, size, backgroundColor }: Props) {
  const { colors } = useTheme();
  if (!isLoading) return null;
  return (
    <Spinner size={size} style={StyleSheet.flatten([{ backgroundColor: backgroundColor ?? colors.veil }, style])} />
  );
}
