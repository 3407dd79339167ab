/*
 * Lays out a picture and its texts in one pressable row, styled by the record of the style key.
 * The row reports its width after layout, and from that the component works out how wide the title
 * may be, so a first render without a limit is followed by one with it. Focus is tracked here and
 * reaches the container, the ring and the texts.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { useFocus } from '../../../utils';
import { innerFocusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { getBorderWidthStyle, getMarginStyle, getPaddingStyle, KsContainer, useTheme } from '../../theme';
import { avatarRecord, Circle, gapOf } from './avatar-parts';
import type { KsProfileAvatarProps } from './types';

/** A row: the picture in a ring, with title and subtitle beside it. */
export function KsProfileAvatar1({
  styleKey,
  avatar,
  avatarSize = 60,
  title,
  subtitle,
  onPress,
  numberOfTitleLines = 1,
  truncateTitle = true,
}: KsProfileAvatarProps) {
  const theme = useTheme();
  const { colors, spacings, sizes } = theme;
  const record = avatarRecord(theme, styleKey);
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  // 0 means not measured yet. The title's limit is applied only above 0, as it would otherwise be
  // squeezed to no width before the first layout.
  const [boxWidth, setBoxWidth] = useState(0);

  const gap = gapOf(record, spacings) ?? 0;
  // A side without its own padding takes the general one, and 0 if there's none, so the
  // subtraction below has numbers for both sides.
  const { padding = 0, paddingLeft = padding, paddingRight = padding } = getPaddingStyle(record.padding, theme);
  const pictureWidth = avatarSize + (record.avatarBorderFocusWidth ?? 0);
  // A box of 300 with 16 padding on each side, a picture of 60 + 2 and a gap of 12 leaves 300 − 32
  // − 62 − 12 = 194. A very narrow box would go negative, hence the floor of 0.
  const titleWidth = Math.max(0, boxWidth - paddingLeft - paddingRight - pictureWidth - gap);

  // A record that marks focus by a ring around the picture or by a background replaces the common
  // inner focus ring, which is drawn only when neither is set.
  const hasFocusedLook = record.enableFocusAvatarBorder || record.focusedBackground;
  const hasFocusRing = focused && record.enableFocusAvatarBorder;
  // Only the colour follows focus; the width of the border is the same in both states, so the
  // picture doesn't shift. An empty record gives a transparent border of width 1.
  const ringToken = hasFocusRing
    ? (record.avatarBorderFocusColor ?? 'onFocus')
    : (record.avatarDefaultBorderColor ?? 'transparent');
  return (
    <KsContainer
      enableTouch
      role="button"
      isFocused={focused}
      onFocus={onFocusHandle}
      onBlur={onBlurHandle}
      onPress={onPress}
      onLayout={(event) => setBoxWidth(event.nativeEvent.layout.width)}
      padding={record.padding}
      margin={record.margin}
      borderColorToken={record.borderColor}
      backgroundColorToken={record.backgroundColor}
      focusedBackgroundColorToken={record.focusedBackground}
      radiusToken={record.borderRadius}
      style={[
        { flexDirection: 'row', alignItems: 'center', gap },
        getBorderWidthStyle(record.borderWidth, theme),
        !hasFocusedLook && innerFocusRing(focused),
      ]}
    >
      {avatar && (
        <Circle
          diameter={avatarSize + (sizes[record.avatarBorderFocusFactor ?? 'xs'] ?? 0)}
          style={{
            overflow: 'hidden',
            borderWidth: record.avatarBorderFocusWidth ?? 1,
            borderColor: colors[ringToken],
          }}
        >
          <Image source={avatar} style={{ width: avatarSize, height: avatarSize, borderRadius: avatarSize }} />
        </Circle>
      )}
      <View
        style={[
          { gap: record.textWrapperStyle?.gap },
          getPaddingStyle(record.textWrapperStyle?.padding, theme),
          getMarginStyle(record.textWrapperStyle?.margin, theme),
        ]}
      >
        {title ? (
          <Text
            {...record.titleStyle}
            isFocused={focused}
            numberOfLines={numberOfTitleLines}
            style={truncateTitle && boxWidth > 0 && { maxWidth: titleWidth }}
          >
            {title}
          </Text>
        ) : null}
        {subtitle ? (
          <Text {...record.subtitleStyle} isFocused={focused}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </KsContainer>
  );
}
