import { type ReactNode, useRef } from 'react';
import { Animated, type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsContainer, type KsContainerProps, useLocalizedTexts } from '../../../components';
import { useAttention, withMouse, withoutPointer } from '../../../platform/attention';
import { useCurrentPlayer } from '../../playback/use-current-player';
import { usePlayerStore } from '../../store/player-store';
import { ControlsArea } from '../buttons/PlayerControlButton';
import { type DoubleTapOptions, useDoubleTap } from './use-double-tap';
import { usePlayerControlsAnimation } from './use-player-controls-animation';
import { useTaps } from './use-taps';

/** How the native player numbers what a finger does. */
enum TouchAction {
  ACTION_DOWN = 0,
  ACTION_UP = 1,
  ACTION_MOVE = 2,
  ACTION_CANCEL = 3,
}

export interface PlayerControlsRootWrapperProps
  extends DoubleTapOptions,
    Pick<KsContainerProps, 'padding' | 'margin' | 'backgroundGradient'> {
  backgroundColor?: KsContainerProps['backgroundColorToken'];
  /** Of the layer that holds the controls. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Milliseconds. */
  playerControlsHideTimeout?: number;
  hidePlayerControlsOnEnd?: boolean;
  /** Drawn beneath the controls; it doesn't fade with them. */
  renderAnimation?: () => ReactNode;
}

/** Lays the controls over the picture, and understands the taps between them. */
export function PlayerControlsRootWrapper({
  padding,
  margin,
  backgroundColor,
  backgroundGradient,
  style,
  children,
  playerControlsHideTimeout,
  hidePlayerControlsOnEnd = true,
  renderAnimation,
  ...doubleTap
}: PlayerControlsRootWrapperProps) {
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  const isCovered = usePlayerStore((state) => state.playerControlsDisabled);
  const area = useRef<View>(null);
  const { isHeld, focusEvents } = useAttention(area);
  const { fadeAnimation, shrinkAnimation, playerControlsVisible } = usePlayerControlsAnimation({
    playerControlsHideTimeout,
    hidePlayerControlsOnEnd,
    isHeld,
  });
  const { tap, press, follow } = useTaps(useDoubleTap(doubleTap), hidePlayerControlsOnEnd);
  const player = useCurrentPlayer();
  // The pointer goes with the controls, unless something else is on the screen or nothing moves there.
  const isFilmAlone =
    usePlayerStore((state) => state.playbackState === 'STARTED') && !playerControlsVisible && !isCovered;

  // Touches on views inside the area tell their place on the page alone.
  const corner = useRef({ x: 0, y: 0 });
  const measure = () =>
    area.current?.measureInWindow((x, y) => {
      corner.current = { x, y };
    });
  const placeOf = ({ nativeEvent: { changedTouches } }: GestureResponderEvent) =>
    [changedTouches[0].pageX - corner.current.x, changedTouches[0].pageY - corner.current.y] as const;
  const forward = (action: TouchAction) => (event: GestureResponderEvent) => {
    player?.onVideoViewTouch(action, ...placeOf(event));
  };

  const fading = { opacity: fadeAnimation, transform: [{ scale: shrinkAnimation }] };
  return (
    <KsContainer padding={padding} margin={margin} style={[styles.root, isInPipMode && styles.gone]}>
      <Animated.View style={[styles.background, fading]}>
        <KsContainer
          backgroundColorToken={backgroundColor}
          backgroundGradient={backgroundGradient}
          style={styles.fill}
        />
      </Animated.View>
      {renderAnimation?.()}
      <View
        ref={area}
        style={[styles.taps, isFilmAlone && withoutPointer, { pointerEvents: isInPipMode ? 'none' : 'auto' }]}
        onLayout={measure}
        {...focusEvents}
        {...withMouse(follow)}
        onTouchStart={forward(TouchAction.ACTION_DOWN)}
        onTouchMove={forward(TouchAction.ACTION_MOVE)}
        onTouchEnd={forward(TouchAction.ACTION_UP)}
        onTouchCancel={forward(TouchAction.ACTION_CANCEL)}
        // Controls inside take their touches first: what arrives here was meant for the picture.
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => tap(...placeOf(event))}
      >
        {!isCovered && (
          <Picture areControlsVisible={playerControlsVisible} onPress={press} style={isFilmAlone && withoutPointer} />
        )}
        {/* Without a place in the layout, they can't be reached by keys and screen readers either. */}
        <Animated.View style={[styles.fill, fading, style, !playerControlsVisible && styles.gone]}>
          <ControlsArea value={area}>{children}</ControlsArea>
        </Animated.View>
      </View>
    </KsContainer>
  );
}

interface PictureProps {
  areControlsVisible: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** The picture for those who don't touch it. Fingers reach the area around it, which knows what their taps mean. */
function Picture({ areControlsVisible, onPress, style }: PictureProps) {
  const { getString } = useLocalizedTexts();
  // A browser adds a click to every tap. Only one that comes from a key or a screen reader counts no presses.
  const clicks = {
    onClick: ({ nativeEvent }: { nativeEvent: { detail?: number } }) => nativeEvent.detail || onPress(),
  };
  return (
    <View
      accessible
      focusable
      role="button"
      aria-label={getString('names', areControlsVisible ? 'hideControls' : 'showControls')}
      onAccessibilityTap={onPress}
      {...(clicks as object)}
      style={[styles.picture, style]}
    />
  );
}

const styles = StyleSheet.create({
  root: { ...StyleSheet.absoluteFill, zIndex: 3, display: 'flex' },
  gone: { display: 'none' },
  background: { ...StyleSheet.absoluteFill, zIndex: 1 },
  taps: { ...StyleSheet.absoluteFill, zIndex: 2 },
  fill: { flex: 1 },
  // Some screen readers tap on the middle of what they press: that has to lie below the play button. A browser's line
  // around the focus lies inside, since the picture fills the window.
  picture: { ...StyleSheet.absoluteFill, bottom: '-30%', outlineOffset: -4 },
});
