/*
 * Holds the opacity of the rails and a debounced handler for the hero's layout, which starts their
 * fade-in.
 */
import { useCallback, useEffect, useState } from 'react';
import { Animated, type LayoutRectangle } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { device } from '../../platform/device';
import { debounce } from '../../utils';

const HERO_REST_MS = 300;
const RAILS_DELAY_MS = 300;
const RAILS_FADE_MS = 100;

/** Lets the rails under a hero appear once the hero has found its size. Without one they're there from the start. */
export function useRailsFade(hasHero: boolean) {
  // Read on the first render only. A hero that turns up later doesn't hide the rails again.
  const [catalogOpacity] = useState(() => new Animated.Value(device.isTV && hasHero ? 0 : 1));
  const showRails = useCallback(() => {
    Animated.timing(catalogOpacity, {
      toValue: 1,
      delay: RAILS_DELAY_MS,
      duration: RAILS_FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [catalogOpacity]);
  // Each layout restarts the wait, and an empty one shows nothing. After a last layout at 0 ms the
  // animation starts at 300, its delay ends at 600, and the rails are opaque at 700.
  const [followHero] = useState(() =>
    debounce(({ width, height }: LayoutRectangle) => {
      if (width > 0 && height > 0) showRails();
    }, HERO_REST_MS),
  );
  useEffect(() => {
    if (!hasHero) showRails();
    return followHero.cancel;
  }, [hasHero, showRails, followHero]);
  return { catalogOpacity, followHero };
}
