import { View } from 'react-native';
import { KsSvg, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';

/** Asks the only viewer of an account whether children watch too. */
export function AddChildrenCard({ onPress }: { onPress: () => void }) {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <KsSvg svgName="playground" width={scale(60)} height={scale(60)} />
      <View style={styles.texts}>
        <Text
          typographyToken="headline.large"
          textColorToken="highlight4"
          textSizeToken={selectDeviceType({ Small: 'msm' }, 'xs')}
          style={styles.title}
        >
          {text('signup.kidsPrompt')}
        </Text>
        <Text
          typographyToken="title.xLarge"
          textColorToken="whiteAlpha80"
          textSizeToken={selectDeviceType({ Small: 'xs' }, 'xxxs')}
          numberOfLines={2}
          style={styles.subtitle}
        >
          {text('signup.kidsPromptSubttitle')}
        </Text>
      </View>
    </Pressable>
  );
}

const useStyles = themedStyles(({ colors, scale, selectDeviceType, sizes }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    gap: scale(24),
    padding: sizes.sm,
    borderWidth: 1,
    borderRadius: sizes.xs,
    borderColor: colors.selection2,
    backgroundColor: colors.background4,
  },
  pressed: { opacity: 0.7 },
  texts: {
    gap: scale(6),
    flexShrink: 1,
    ...selectDeviceType<object>({ Small: { width: '65%' } }, { flexGrow: 1, justifyContent: 'center' }),
  },
  // Letters are never smaller than a television's least, and lines make room for them.
  title: { lineHeight: scale(device.isTV ? 26 : 20) },
  subtitle: { lineHeight: scale(device.isTV ? 26 : 16) },
}));
