import { Image, View, type ViewStyle } from 'react-native';
import { FocusGuide, TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import {
  getBorderRadiusStyle,
  getMarginStyle,
  getPaddingStyle,
  type ProfileAvatarStyle,
  type ScaledTheme,
  useTheme,
} from '../../theme';
import { avatarRecord, Circle, Disc, gapOf } from './avatar-parts';
import type { KsProfileAvatarProps } from './types';

const NO_PARALLAX = { enabled: false };

/** Only the entries that the plate names, so that a focused plate changes nothing else. */
function plateStyle(plate: ProfileAvatarStyle['focusTextWrapperStyle'], theme: ScaledTheme): ViewStyle {
  return {
    ...(plate?.padding && getPaddingStyle(plate.padding, theme)),
    ...(plate?.margin && getMarginStyle(plate.margin, theme)),
    ...(plate?.borderRadius && getBorderRadiusStyle(plate.borderRadius, theme)),
    ...(plate?.backgroundColorToken && { backgroundColor: theme.colors[plate.backgroundColorToken] }),
  };
}

/** A picture with its title on a plate that changes when focused. */
export function KsProfileAvatar5({
  styleKey,
  avatar,
  avatarSize = 204,
  title,
  titleColorToken,
  onPress,
}: KsProfileAvatarProps) {
  const theme = useTheme();
  const record = avatarRecord(theme, styleKey);
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  const hasFocusedLook = !!title && !!record.focusTextWrapperStyle;
  return (
    <FocusGuide autoFocus>
      <View style={{ position: 'relative', alignItems: 'center' }}>
        <TouchableOpacity
          accessible
          role="button"
          activeOpacity={0.7}
          tvParallaxProperties={NO_PARALLAX}
          onPress={onPress}
          onFocus={onFocusHandle}
          onBlur={onBlurHandle}
          style={[{ alignItems: 'center', gap: gapOf(record, theme.sizes) }, !hasFocusedLook && focusRing(focused)]}
        >
          {avatar && (
            <Circle diameter={avatarSize}>
              <Disc
                diameter={0.8 * avatarSize}
                color={record.backgroundColorToken && theme.colors[record.backgroundColorToken]}
              />
              <Circle diameter={avatarSize} style={{ overflow: 'hidden' }}>
                <Image source={avatar} resizeMode="cover" style={{ width: '100%', aspectRatio: 1 }} />
              </Circle>
            </Circle>
          )}
          {title ? (
            <View
              style={[
                plateStyle(record.defaultTextWrapperStyle, theme),
                focused && plateStyle(record.focusTextWrapperStyle, theme),
              ]}
            >
              <Text {...record.titleStyle} textColorToken={titleColorToken ?? record.titleStyle?.textColorToken}>
                {title}
              </Text>
            </View>
          ) : null}
        </TouchableOpacity>
      </View>
    </FocusGuide>
  );
}
