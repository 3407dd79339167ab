import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { getPlaceholderColor, themedStyles } from '../../../components';
import { getHeightLimit } from '../../../utils';

const useStyles = themedStyles((theme) => ({
  hero: {
    width: '100%',
    aspectRatio: theme.selectDeviceType({ Medium: 16 / 9, Large: 16 / 9 }, 1),
    backgroundColor: getPlaceholderColor(theme),
    borderRadius: theme.radius.sm,
    overflow: 'hidden',
  },
  description: { width: '98%' },
}));

function Hero({ style, ...props }: ViewProps) {
  const { height } = useWindowDimensions();
  return <View {...props} style={[useStyles().hero, { maxHeight: getHeightLimit(height, 'title') }, style]} />;
}

/** The blocks that placeholders of the details and collection screens are made of. */
export const detailsShimmerStyles = {
  /** The whole screen. */
  Wrapper: ({ style, ...props }: ViewProps) => <View {...props} style={[StyleSheet.absoluteFill, style]} />,
  /** The hero. */
  LinearGradientContainer: Hero,
  /** The text below it. */
  DescriptionContainer: ({ style, ...props }: ViewProps) => (
    <View {...props} style={[useStyles().description, style]} />
  ),
};
