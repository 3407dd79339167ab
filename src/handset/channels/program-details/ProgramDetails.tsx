import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type ScreenProps, usePageName } from '../../../application';
import { KsIconButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { moveAttentionTo } from '../../../platform/attention';
import { ProgramDetailsAction } from './ProgramDetailsAction';
import { PICTURE_WIDTH, ProgramImage } from './ProgramImage';
import { ProgramMetaData } from './ProgramMetaData';
import { ProgramProgress } from './ProgramProgress';

/** On screens that it doesn't span. */
const CARD_WIDTH = 558;
const SLIDE_MS = 280;
/** A finger that has drawn the sheet down by more than this closes it. */
const CLOSING_DISTANCE = 100;
/** A finger that moves less may still press a button. */
const DRAG_SLOP = 10;

const slideTo = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: SLIDE_MS, useNativeDriver: NATIVE_DRIVER });

/** Brings the sheet in, and out again before its page is left. */
function useSlide(onClosed: () => void) {
  const { height } = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => new Animated.Value(height));
  useEffect(() => {
    slideTo(opacity, 1).start();
    slideTo(offset, 0).start();
  }, [opacity, offset]);
  const close = () => {
    slideTo(opacity, 0).start();
    slideTo(offset, height).start(({ finished }) => finished && onClosed());
  };
  return { opacity, offset, close };
}

function ProgramDetailsHeader({ onClose }: { onClose: () => void }) {
  const text = useText();
  const styles = useStyles(0, 0);
  const { spacings } = useTheme();
  return (
    <View style={styles.header}>
      <Text typographyToken="display.xSmall" textSizeToken="ml" textColorToken="highlight4">
        {text('programDetails.moreInfo')}
      </Text>
      <KsIconButton
        iconName="ic_close"
        size="sm"
        color="highlight4"
        hitSlop={spacings.msm}
        aria-label={text('common.close')}
        onPress={onClose}
      />
    </View>
  );
}

/** A sheet over the guide that tells what a programme is. */
export function ProgramDetails({ navigation, route }: ScreenProps<'ProgramDetails'>) {
  const text = useText();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles(insets.top, insets.bottom);
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  const { opacity, offset, close } = useSlide(leave);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = length > room + 1; // else a finger draws the sheet down
  const drag = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dy }) => dy > DRAG_SLOP && !scrolls,
        onPanResponderRelease: (_, { dy }) => {
          if (dy > CLOSING_DISTANCE) close();
        },
      }),
    [close, scrolls],
  );
  const sheet = useRef<View>(null);
  useEffect(() => moveAttentionTo(sheet.current), []);
  const { resource, channel, onBeforeNavigateToDetails } = route.params ?? {};
  usePageName(resource?.getTitle?.());
  return (
    <View style={styles.page}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]}>
        {/* For fingers: the cross is for everybody. */}
        <Pressable accessible={false} focusable={false} style={styles.page} onPress={close} />
      </Animated.View>
      <Animated.View style={[styles.place, { transform: [{ translateY: offset }] }]}>
        <View
          ref={sheet}
          role="dialog"
          aria-modal
          accessibilityViewIsModal
          aria-label={text('programDetails.moreInfo')}
          tabIndex={-1}
          style={styles.sheet}
          {...drag.panHandlers}
        >
          <ProgramDetailsHeader onClose={leave} />
          <ScrollView
            contentContainerStyle={styles.content}
            scrollEnabled={scrolls}
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            onContentSizeChange={(_, height) => setLength(height)}
          >
            <ProgramImage resource={resource} />
            {resource && <ProgramMetaData resource={resource} />}
            {resource && <ProgramProgress resource={resource} />}
            <ProgramDetailsAction
              resource={resource}
              channelId={channel?.id}
              onBeforeNavigateToDetails={onBeforeNavigateToDetails}
            />
          </ScrollView>
        </View>
      </Animated.View>
    </View>
  );
}

const useStyles = themedStyles(
  ({ colors, scale, selectDeviceType, spacings }, topInset: number, bottomInset: number) => {
    // the picture spans the rest
    const paddingHorizontal = selectDeviceType({ Small: spacings.ml }, scale((CARD_WIDTH - PICTURE_WIDTH) / 2));
    return {
      page: { flex: 1 },
      backdrop: { backgroundColor: colors.background16 },
      place: {
        flex: 1,
        pointerEvents: 'box-none',
        ...selectDeviceType({ Small: { justifyContent: 'flex-end', paddingTop: topInset } as const }, {
          alignItems: 'center',
          justifyContent: 'center',
        } as const),
      },
      sheet: {
        outlineWidth: 0,
        width: selectDeviceType<number | '100%'>({ Small: '100%' }, scale(CARD_WIDTH)),
        maxHeight: '100%',
        gap: spacings.msm,
        paddingTop: spacings.ml,
        borderRadius: scale(18),
        overflow: selectDeviceType<'hidden' | 'visible'>({ Small: 'hidden' }, 'visible'),
        backgroundColor: colors.background6,
      },
      header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal },
      content: { gap: spacings.msm, paddingHorizontal, paddingBottom: bottomInset + (spacings.ml ?? 0) },
    };
  },
);
