import { device } from '../../../platform/device';
import { ownFocusLook, TouchableOpacity } from '../../../platform/focus';
import { hexToRgba, useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme';
import { avatarRecord, Circle, Disc, gapOf, RESTING_SCALE } from './avatar-parts';
import type { KsProfileAvatarProps } from './types';

const NO_PARALLAX = { enabled: false };
const RESTING_OPACITY = 0.4;

/** The bubble beside the profiles, around an icon. Its outline moves from the inner circle to the ring when focused. */
export function KsProfileAvatar3({
  styleKey,
  icon,
  avatarSize = 204,
  title,
  onPress,
  customStyleConfiguration,
  isFocusable = true,
}: KsProfileAvatarProps) {
  const theme = useTheme();
  const { colors, spacings, sizes } = theme;
  const record = { ...avatarRecord(theme, styleKey), ...customStyleConfiguration };
  const focus = useFocus();
  // A tap leaves the focus behind in a browser.
  const isFocused = focus.focused && device.isTV;

  const hasWiderRing = record.enableFocusBorder ?? true;
  const strong = colors[record.avatarBorderFocusColor ?? 'onFocus'] ?? colors.onFocus;
  // On a television the outline would look like the focus otherwise.
  const resting = device.isTV && strong ? hexToRgba(strong, RESTING_OPACITY) : strong;
  const faint = record.avatarDefaultBorderColor ? colors[record.avatarDefaultBorderColor] : 'transparent';
  return (
    <TouchableOpacity
      {...ownFocusLook}
      accessible
      role="button"
      focusable={isFocusable}
      tvParallaxProperties={NO_PARALLAX}
      onFocus={focus.onFocusHandle}
      onBlur={focus.onBlurHandle}
      onPress={onPress}
      style={{ alignItems: 'center', gap: gapOf(record, spacings) }}
    >
      {icon ? (
        <Circle
          diameter={avatarSize + (hasWiderRing ? (sizes[record.avatarBorderFocusFactor ?? 'lg'] ?? 0) : 0)}
          style={[
            { borderWidth: record.focusBorderWidth ?? sizes.xxxs, borderColor: isFocused ? strong : faint },
            !hasWiderRing && focusRing(isFocused),
          ]}
        >
          <Circle
            // As large as the pictures beside it.
            diameter={hasWiderRing && !isFocused ? avatarSize * RESTING_SCALE : avatarSize}
            style={{
              overflow: 'hidden',
              borderWidth: record.avatarBorderWidth ?? sizes.xxxs,
              borderColor: isFocused ? faint : resting,
            }}
          >
            <Disc diameter={avatarSize} color={isFocused ? colors.onFocus : undefined} opacity={0.15} />
            {icon}
          </Circle>
        </Circle>
      ) : null}
      {title ? <Text {...record.titleStyle}>{title}</Text> : null}
    </TouchableOpacity>
  );
}
