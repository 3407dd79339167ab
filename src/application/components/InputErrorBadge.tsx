import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, themedStyles } from '../../components';

export function Container({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return <View style={[useStyles().badge, style]}>{children}</View>;
}

/** What's wrong with the field above. */
export const InputErrorBadge = ({ errorMessage, style }: { errorMessage: string; style?: StyleProp<ViewStyle> }) => (
  <Container style={style}>
    <Text typographyToken="title.xLarge" textColorToken="text9" accessibilityRole="alert">
      {errorMessage}
    </Text>
  </Container>
);

const useStyles = themedStyles(({ colors, radius, selectDeviceType, spacings }) => ({
  badge: {
    backgroundColor: colors.selection6,
    ...selectDeviceType<ViewStyle>(
      { Small: { padding: spacings.xxs, borderRadius: radius.sm } },
      { padding: spacings.xxxxs, paddingHorizontal: spacings.sm, borderRadius: radius.xs },
    ),
  },
}));
