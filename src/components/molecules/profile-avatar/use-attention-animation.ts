import { useEffect, useRef } from 'react';
import {
  cancelAnimation,
  Easing,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useLatest } from '../../shared/use-latest';
import type { AvatarAnimation } from './types';

const START_DELAY_MS = 500;
const SHAKE_DEGREES = 15;
const BOUNCE_HEIGHT = 20;
/** How much of its height each bounce keeps for the next. */
const BOUNCE_DECAY = 0.7;

const SHAKE_EASING = Easing.bezier(0.25, 0.1, 0.25, 1);
const RISE_EASING = Easing.out(Easing.quad);
const FALL_EASING = Easing.in(Easing.quad);

function shakeSteps(intensity: number, shakes: number, duration: number) {
  const turn = (degrees: number) => withTiming(degrees, { duration, easing: SHAKE_EASING });
  const turns = Array.from({ length: 2 * shakes }, (_, step) => turn((step % 2 ? 1 : -1) * SHAKE_DEGREES * intensity));
  return [...turns, turn(0)];
}

function bounceSteps(intensity: number, bounces: number, bounceMs: number) {
  const duration = bounceMs / 2;
  return Array.from({ length: bounces }, (_, bounce) => [
    withTiming(-BOUNCE_HEIGHT * intensity * BOUNCE_DECAY ** bounce, { duration, easing: RISE_EASING }),
    withTiming(0, { duration, easing: FALL_EASING }),
  ]).flat();
}

/** Shakes or bounces an avatar once for each visit of its screen. Gives the styles of what moves. */
export function useAttentionAnimation(
  isEnabled: boolean,
  animation: AvatarAnimation | undefined,
  isScreenCurrent: boolean,
) {
  const rotation = useSharedValue(0);
  const offset = useSharedValue(0);
  const hasPlayed = useRef(false);

  const onFinish = useLatest(animation?.onAnimationFinish);

  const hasAnimation = !!animation;
  const { type, autoStart = true, repeat = 1 } = animation ?? {};
  // A zero counts as absent.
  const intensity = animation?.intensity || 1;
  const shakes = animation?.shakes || 3;
  const shakeSpeed = animation?.shakeSpeed || 70;
  const bounces = animation?.bounces || 3;
  const bounceSpeed = animation?.bounceSpeed || 500;

  useEffect(() => {
    if (!isScreenCurrent) hasPlayed.current = false;
    if (!isEnabled || !hasAnimation || !isScreenCurrent || hasPlayed.current) return;

    const finish = () => onFinish.current?.();
    const play = () => {
      if (type === 'none') return;
      hasPlayed.current = true;
      if (!autoStart || repeat < 1) return;
      const steps =
        type === 'shake'
          ? shakeSteps(intensity, shakes, shakeSpeed)
          : type === 'bounce'
            ? bounceSteps(intensity, bounces, bounceSpeed)
            : [];
      if (!steps.length) return;
      const moved = type === 'shake' ? rotation : offset;
      moved.value = 0;
      moved.value = withRepeat(withSequence(...steps), repeat, false, (isFinished) => {
        if (isFinished) runOnJS(finish)();
      });
    };
    const start = setTimeout(play, START_DELAY_MS);
    return () => {
      clearTimeout(start);
      cancelAnimation(rotation);
      cancelAnimation(offset);
    };
  }, [
    isEnabled,
    hasAnimation,
    isScreenCurrent,
    type,
    autoStart,
    repeat,
    intensity,
    shakes,
    shakeSpeed,
    bounces,
    bounceSpeed,
    rotation,
    offset,
    onFinish,
  ]);

  const bounceStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  return { rotation, bounceStyle };
}
