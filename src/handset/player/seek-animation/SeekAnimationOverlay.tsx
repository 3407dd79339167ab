import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { themedStyles, useTheme } from '../../../components';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { VectorAnimation } from '../../../platform/vector-animation';
import { PlayerGlobalEventsType, PlayerSDKInstance } from '../../../player';
import { seekForwardAnimation, seekRewindAnimation } from './animations';

const FADE_IN_MS = 100;
const STAY_MS = 500;
const FADE_OUT_MS = 400;

/** An opacity that rises at every event of that name and falls again. */
function useFlash(event: PlayerGlobalEventsType) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const pending = new Set<ReturnType<typeof setTimeout>>();
    const fade = (toValue: number, duration: number, then?: Animated.EndCallback) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: NATIVE_DRIVER }).start(then);
    const stopListening = PlayerSDKInstance.getEventEmitter()?.on(event, () => {
      setIsSeen(true);
      fade(1, FADE_IN_MS);
      const timer = setTimeout(() => {
        pending.delete(timer);
        fade(0, FADE_OUT_MS, ({ finished }) => finished && setIsSeen(false));
      }, STAY_MS);
      pending.add(timer);
    });
    return () => {
      stopListening?.();
      for (const timer of pending) clearTimeout(timer);
    };
  }, [event, opacity]);
  return { opacity, isSeen };
}

/** Shows at the side that was tapped twice where the film jumps. */
export function SeekAnimationOverlay() {
  const { scale } = useTheme();
  const styles = useStyles();
  const rewind = useFlash(PlayerGlobalEventsType.REWIND_ANIMATION);
  const forward = useFlash(PlayerGlobalEventsType.FORWARD_ANIMATION);
  const size = { size: scale(250), height: scale(100) };
  return (
    <>
      <Animated.View style={[styles.side, styles.start, { opacity: rewind.opacity }]}>
        <VectorAnimation source={seekRewindAnimation} isPlaying={rewind.isSeen} {...size} />
      </Animated.View>
      <Animated.View style={[styles.side, styles.end, { opacity: forward.opacity }]}>
        <VectorAnimation source={seekForwardAnimation} isPlaying={forward.isSeen} {...size} />
      </Animated.View>
    </>
  );
}

const useStyles = themedStyles(() => ({
  // In a narrow window they overlap; only one is seen at a time.
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  start: { left: 0 },
  end: { right: 0 },
}));
