import type { ViewStyle } from 'react-native';
import type { ScaledTheme } from '../../../components';

/** Where the content of a column beside the bar stands. */
export const Alignment = Object.freeze({ Center: 'center', FlexStart: 'flex-start', FlexEnd: 'flex-end' } as const);
export type Alignment = (typeof Alignment)[keyof typeof Alignment];

const HOUR_S = 3600;

/** How many digits a time needs for its hours. One hour counts as two, so that the bar keeps its length until ten. */
export function getHourDigitCount(seconds: number): number {
  if (seconds < HOUR_S) return 0;
  return Math.max(1, Math.floor(Math.log10(Math.floor(seconds / HOUR_S)))) + 1;
}

/** Of the design, by screen class: the column without hours, and what each of their digits adds. */
const LEFT_COLUMN = {
  Medium: { base: 50, digit: 12 },
  Large: { base: 50, digit: 15 },
};
const RIGHT_COLUMN = {
  Medium: { base: 50, digit: 12 },
  Large: { base: 55, digit: 15 },
};

const hourDigitsOf = (maximumMs = 0) => getHourDigitCount(Math.max(0, Math.floor(maximumMs / 1000)));

export function seekBarLeftControlsContainerStyle(
  seekRangeMaximum: number | undefined,
  { scale, selectDeviceType }: ScaledTheme,
  alignment: Alignment,
  isLive: boolean,
): ViewStyle {
  const { base, digit } = selectDeviceType(LEFT_COLUMN, { base: 45, digit: 10 });
  const digits = hourDigitsOf(seekRangeMaximum) || (isLive ? 1 : 0);
  return { width: scale(base + digits * digit), justifyContent: alignment };
}

export function seekBarRightControlsContainerStyle(
  seekRangeMaximum: number | undefined,
  { scale, selectDeviceType }: ScaledTheme,
  alignment: Alignment,
): ViewStyle {
  const { base, digit } = selectDeviceType(RIGHT_COLUMN, { base: 40, digit: 10 });
  return { width: scale(base + hourDigitsOf(seekRangeMaximum) * digit), justifyContent: alignment };
}

export const sliderThumbStyle = ({ colors, radius, scale }: ScaledTheme, isAtLiveEdge: boolean): ViewStyle => ({
  width: scale(24),
  height: scale(24),
  borderRadius: radius.full,
  backgroundColor: isAtLiveEdge ? colors.highlight4 : colors.primary,
});

export const TrackStyle = ({ radius, scale }: ScaledTheme): ViewStyle => ({
  height: scale(4),
  borderRadius: radius.xxl,
});

/** The row of the left column, the bar and the right column. */
export const seekBarContainerStyle = ({ selectDeviceType, sizes, spacings }: ScaledTheme): ViewStyle => ({
  flexDirection: 'row',
  gap: selectDeviceType({ Small: spacings.msm }, spacings.sm),
  paddingVertical: selectDeviceType({ Small: sizes.xs }, sizes.xxxs),
});

/** The picture and time above the thumb. */
export const KeyframeStyle = ({ scale }: ScaledTheme): ViewStyle => ({
  position: 'absolute',
  bottom: scale(40),
  // clear of the thumb
  paddingBottom: scale(6),
  flexDirection: 'column',
  alignItems: 'center',
  gap: scale(8),
  borderRadius: scale(8),
  zIndex: 100,
});

export const keyframeImageStyle = ({ colors, scale }: ScaledTheme): ViewStyle => ({
  width: scale(230),
  aspectRatio: 1.8,
  borderRadius: scale(6),
  borderWidth: 1,
  borderColor: colors.white35,
  backgroundColor: colors.background2,
  overflow: 'hidden',
});

/** The live indicator's dot and word. */
export const containerStyle = ({ spacings }: ScaledTheme): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacings.xxxs,
});

export const liveIndicatorStyle = ({ colors, radius, sizes }: ScaledTheme): ViewStyle => ({
  width: sizes.xs,
  height: sizes.xs,
  borderRadius: radius.full,
  backgroundColor: colors.redVar2,
});

export const channelLogoStyle = ({ spacings }: ScaledTheme): ViewStyle => ({
  alignItems: 'flex-end',
  alignSelf: 'flex-end',
  justifyContent: 'flex-end',
  marginEnd: spacings.xxs,
});
