import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { cancelAnimation, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { FocusGuide, TouchableOpacity } from '../../../platform/focus';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { useIsScreenCurrent } from '../../shared/use-is-screen-current';
import { getTypography, useTheme } from '../../theme';
import { addressOf, avatarRecord, Circle, circleStyle, Disc, gapOf, Picture, RESTING_SCALE } from './avatar-parts';
import type { KsProfileAvatarProps } from './types';
import { useAttentionAnimation } from './use-attention-animation';
import { requestFocus, useAvatarFocus } from './use-avatar-focus';

const NO_PARALLAX = { enabled: false };
const FOCUSED_SCALE = 1.005;
const HIDE_DELAY_MS = 50;

/** The main look: a picture that grows while focused, with its name and what belongs to it below. */
export function KsProfileAvatar2({
  styleKey,
  avatar,
  avatarSize = 204,
  title,
  onPress,
  numberOfTitleLines,
  truncateTitle = true,
  titleCustomTypography,
  accessibilityLabel,
  customStyleConfiguration,
  isFocused,
  isFocusable = true,
  onFocus,
  hasPreferencedFocus = false,
  direction = 'column',
  children,
  bottomOffset = 40,
  enableAnimation = false,
  animation,
}: KsProfileAvatarProps) {
  const theme = useTheme();
  const { colors, spacings, sizes } = theme;
  const themeRecord = avatarRecord(theme, styleKey);
  const record = { ...themeRecord, ...customStyleConfiguration };
  const address = addressOf(avatar);

  const touchable = useRef<View>(null);
  const { focused, setFocused } = useAvatarFocus(touchable, {
    isFocused,
    hasPreferredFocus: hasPreferencedFocus,
    onFocus,
  });
  const isScreenCurrent = useIsScreenCurrent();
  const { rotation, bounceStyle } = useAttentionAnimation(enableAnimation, animation, isScreenCurrent);
  const growth = useSharedValue(RESTING_SCALE);
  useEffect(() => {
    cancelAnimation(growth);
    growth.value = withSpring(focused ? FOCUSED_SCALE : RESTING_SCALE, { damping: 12 });
  }, [focused, growth]);
  const pictureStyle = useAnimatedStyle(() => ({
    transform: [{ scale: growth.value }, { rotate: `${rotation.value}deg` }],
  }));

  const below = useShownWhileFocused(isScreenCurrent, touchable);
  const wasLaidOut = useRef(false);
  const [topHeight, setTopHeight] = useState(0);
  const [belowHeight, setBelowHeight] = useState(0);
  const titleLine = title ? (getTypography(record.titleStyle?.typographyToken, theme)?.lineHeight ?? 0) : 0;
  const top = topHeight || avatarSize + titleLine;
  const height = children ? top + bottomOffset + belowHeight : top;

  return (
    <Animated.View style={enableAnimation && bounceStyle}>
      <FocusGuide
        autoFocus
        focusable={isFocusable}
        onFocus={below.show}
        onBlur={below.hideSoon}
        style={{ position: 'relative', alignItems: 'center', height }}
      >
        <TouchableOpacity
          ref={touchable}
          role="button"
          accessibilityLabel={accessibilityLabel}
          activeOpacity={0.7}
          tvParallaxProperties={NO_PARALLAX}
          onPress={onPress}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          onLayout={(event) => {
            setTopHeight(event.nativeEvent.layout.height);
            // A page that comes back is laid out again, and gives the focus to whatever was left.
            if (!hasPreferencedFocus || wasLaidOut.current) return;
            wasLaidOut.current = true;
            requestFocus(touchable.current);
            onFocus?.();
          }}
          style={[
            { flexDirection: direction, alignItems: 'center', gap: gapOf(record, spacings) },
            !address && focusRing(focused),
          ]}
        >
          {address && (
            <Circle
              diameter={avatarSize + (sizes[record.avatarBorderFocusFactor ?? 'lg'] ?? 0)}
              style={{
                borderWidth: record.avatarBorderFocusWidth ?? sizes.xxxs,
                borderColor: focused ? colors[record.avatarBorderFocusColor ?? 'onFocus'] : 'transparent',
              }}
            >
              <Disc
                diameter={0.7 * avatarSize}
                color={record.backgroundColorToken && colors[record.backgroundColorToken]}
              />
              <Animated.View style={[circleStyle(avatarSize), { overflow: 'hidden' }, pictureStyle]}>
                <Picture address={address} size={avatarSize} />
              </Animated.View>
            </Circle>
          )}
          {title ? (
            <Text
              {...record.titleStyle}
              {...titleCustomTypography}
              isFocused={isFocused ?? focused}
              numberOfLines={record.titleStyle?.numberOfLines || numberOfTitleLines}
              textAlign={themeRecord.titleStyle?.textAlign}
              style={truncateTitle && { maxWidth: avatarSize }}
            >
              {title}
            </Text>
          ) : null}
        </TouchableOpacity>
        {children && below.isShown ? (
          <View
            accessible
            onLayout={(event) => setBelowHeight(event.nativeEvent.layout.height)}
            style={{
              position: 'absolute',
              top: topHeight + bottomOffset,
              left: 0,
              right: 0,
              minWidth: '100%',
              alignItems: 'center',
            }}
          >
            {children}
          </View>
        ) : null}
      </FocusGuide>
    </Animated.View>
  );
}

/** What is shown while focus is inside the avatar. A move from the picture to it blurs one before it focuses the other. */
function useShownWhileFocused(isScreenCurrent: boolean, touchable: React.RefObject<View | null>) {
  const [isShown, setIsShown] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(hiding.current), []);

  const wasCurrent = useRef(isScreenCurrent);
  useEffect(() => {
    if (wasCurrent.current && !isScreenCurrent && isShown) requestFocus(touchable.current);
    wasCurrent.current = isScreenCurrent;
  }, [isScreenCurrent, isShown, touchable]);

  return {
    isShown,
    show: () => {
      clearTimeout(hiding.current);
      setIsShown(true);
    },
    hideSoon: () => {
      clearTimeout(hiding.current);
      hiding.current = setTimeout(() => setIsShown(false), HIDE_DELAY_MS);
    },
  };
}
