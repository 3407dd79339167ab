/*
 * Shows the bottom controls of an advertisement: its info, and below that a row with the elapsed
 * time, the bar and the remaining time. The two texts come from one hook, while the info and the
 * bar read the stores themselves, so nothing has to be passed to them. A style handed in comes
 * after the column's own and can override it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../../components';
import { AdInfo } from './AdInfo';
import { AdSeekBar } from './AdSeekBar';
import { useAdDisplayTime } from './use-ad-display-time';

/** Stands in place of the other bottom controls while an advertisement plays. */
export function AdBottomPlayerControlsContainer({ style }: { style?: StyleProp<ViewStyle> }) {
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles(insets.bottom);
  const { elapsedTimeText, remainingTimeText } = useAdDisplayTime();
  return (
    <View style={[styles.column, style]}>
      <AdInfo />
      <View style={styles.row}>
        <Time text={elapsedTimeText} />
        <AdSeekBar />
        <Time text={remainingTimeText} />
      </View>
    </View>
  );
}

function Time({ text }: { text: string }) {
  const { selectDeviceType } = useTheme();
  // Only `time` is taken from the styles here, and it doesn't depend on the inset, so 0 will do.
  const styles = useStyles(0);
  return (
    <Text
      numberOfLines={1}
      textAlign="center"
      typographyToken="title.xLarge"
      textColorToken="highlight4"
      textSizeToken={selectDeviceType({ Medium: 'xxs', Large: 'xxs' }, 'xs')}
      style={styles.time}
    >
      {text}
    </Text>
  );
}

/**
 * The bottom inset replaces the spacing and isn't added to it: an inset of 34 gives 34, one of 0
 * gives `spacings.lg`. The fixed width of the times keeps the bar between them from changing its
 * length with the digits.
 */
const useStyles = themedStyles(({ scale, selectDeviceType, spacings }, bottomInset: number) => ({
  column: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'flex-end',
    gap: spacings.msm,
    paddingTop: spacings.xxxs,
    paddingBottom: bottomInset || spacings.lg,
    marginHorizontal: selectDeviceType({ Small: spacings.ml }, spacings.space40),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.msm },
  time: { width: scale(selectDeviceType({ Small: 40 }, 45)) },
}));
