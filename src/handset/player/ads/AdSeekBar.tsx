/*
 * Turns the positions that the ads store reports in steps into a bar that glides. Each new target
 * starts an animation from the value last drawn, and that one ends at the target.
 */
import { useEffect, useRef, useState } from 'react';
import { KsSeekBar, useTheme } from '../../../components';
import { useAdsStore } from '../../../player';

/** As long as it takes until the next position is reported. */
const MOVE_MS = 1000;

/** How much of the current advertisement has played. It can't be moved. */
export function AdSeekBar() {
  const { colors, radius } = useTheme();
  const position = useAdsStore((state) => state.currentAdPosition) ?? 0;
  const duration = useAdsStore((state) => state.adDuration) ?? 0;
  const target = duration > 0 ? Math.min(position, duration) : 0;
  const [shown, setShown] = useState(target);
  // Holds the value last drawn for the effect to start from. Were `shown` a dependency instead,
  // each frame would cancel the animation and start it over.
  const last = useRef(target);

  useEffect(() => {
    const show = (value: number) => {
      last.current = value;
      setShown(value);
    };
    if (duration <= 0) {
      show(0);
      return;
    }
    const from = last.current;
    if (from === target) return;
    const startedAt = performance.now();
    const move = () => {
      const share = Math.min(1, (performance.now() - startedAt) / MOVE_MS);
      // On the way from 4 to 5, 250 ms give a share of 0.25 and so 4.25. The share is capped at 1,
      // so a late frame lands on the target and not beyond it.
      show(from + (target - from) * share);
      if (share < 1) frame = requestAnimationFrame(move);
    };
    let frame = requestAnimationFrame(move);
    return () => cancelAnimationFrame(frame);
  }, [duration, target]);

  return (
    <KsSeekBar
      duration={duration}
      currentPosition={shown}
      step={0}
      animateTransitions={false}
      pointerEvents="none"
      thumbTintColor="transparent"
      minimumTrackTintColor={colors.background17}
      maximumTrackTintColor={colors.selection5}
      trackStyle={{ height: 4, borderRadius: radius.xxl }}
      style={{ flex: 1 }}
    />
  );
}
