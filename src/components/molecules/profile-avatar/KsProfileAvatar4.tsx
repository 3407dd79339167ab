import { View } from 'react-native';
import { FocusGuide, ownFocusLook, TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { KsIcon, useTheme } from '../../theme';
import { addressOf, avatarRecord, Circle, Disc, gapOf, Picture } from './avatar-parts';
import type { KsProfileAvatarProps } from './types';

const NO_PARALLAX = { enabled: false };

/** A picture with a badge at its lower right: the mark that it can be edited. */
export function KsProfileAvatar4({
  styleKey,
  avatar,
  avatarSize = 204,
  title,
  titleColorToken,
  onPress,
  numberOfTitleLines,
  truncateTitle = true,
  accessibilityLabel,
  iconWrapperStyle,
}: KsProfileAvatarProps) {
  const theme = useTheme();
  const { colors, spacings, sizes, scale } = theme;
  const record = avatarRecord(theme, styleKey);
  const address = addressOf(avatar);
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  const iconSize = scale(record.iconSize ?? 0);
  return (
    <FocusGuide autoFocus>
      <View style={{ position: 'relative', alignItems: 'center' }}>
        <TouchableOpacity
          accessible
          role="button"
          accessibilityLabel={accessibilityLabel}
          activeOpacity={0.7}
          tvParallaxProperties={NO_PARALLAX}
          onPress={onPress}
          onFocus={onFocusHandle}
          onBlur={onBlurHandle}
          {...ownFocusLook}
          style={[{ alignItems: 'center', gap: gapOf(record, sizes) }, !address && focusRing(focused)]}
        >
          {address && (
            <Circle diameter={avatarSize} style={focusRing(focused)}>
              <Disc diameter={0.8 * avatarSize} color={colors.error} />
              <Circle diameter={avatarSize} style={{ overflow: 'hidden' }}>
                <Picture address={address} size={avatarSize} />
              </Circle>
              <Circle
                diameter={iconSize + (sizes.md ?? 0)}
                style={[
                  {
                    position: 'absolute',
                    bottom: (record.iconWrapperBottomOffset && spacings[record.iconWrapperBottomOffset]) || 0,
                    right: (record.iconWrapperRightOffset && spacings[record.iconWrapperRightOffset]) || 0,
                    backgroundColor: record.iconWrapperColor && colors[record.iconWrapperColor],
                    borderWidth: record.iconWrapperBorderWidth,
                    borderColor: record.iconWrapperBorderColor && colors[record.iconWrapperBorderColor],
                  },
                  iconWrapperStyle,
                ]}
              >
                <KsIcon iconName={record.icon} size={iconSize} color={record.iconColor} />
              </Circle>
            </Circle>
          )}
          {title ? (
            <Text
              {...record.titleStyle}
              textColorToken={titleColorToken ?? record.titleStyle?.textColorToken}
              numberOfLines={record.titleStyle?.numberOfLines || numberOfTitleLines}
              style={truncateTitle && { maxWidth: avatarSize }}
            >
              {title}
            </Text>
          ) : null}
        </TouchableOpacity>
      </View>
    </FocusGuide>
  );
}
