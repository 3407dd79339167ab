import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, themedStyles, useTheme } from '../../components';
import { useAlert } from './use-alert';

export function Container({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return <View style={[useStyles().badge, style]}>{children}</View>;
}

/** What's wrong with the field above. */
export function InputErrorBadge({ errorMessage, style }: { errorMessage: string; style?: StyleProp<ViewStyle> }) {
  // Televisions have no ground for the badge: the letters are coloured instead.
  const hasGround = !!useTheme().colors.selection6;
  return (
    <Container style={style}>
      <Text
        typographyToken={hasGround ? 'title.xLarge' : 'body.medium'}
        textColorToken={hasGround ? 'text9' : 'yellowVar1'}
        {...useAlert(errorMessage)}
      >
        {errorMessage}
      </Text>
    </Container>
  );
}

const useStyles = themedStyles(({ colors, radius, selectDeviceType, spacings }) => ({
  badge: {
    backgroundColor: colors.selection6,
    ...(colors.selection6 &&
      selectDeviceType<ViewStyle>(
        { Small: { padding: spacings.xxs, borderRadius: radius.sm } },
        { padding: spacings.xxxxs, paddingHorizontal: spacings.sm, borderRadius: radius.xs },
      )),
  },
}));
