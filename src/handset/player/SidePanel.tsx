/*
 * Slides a panel open and shut by animating its width between 0 and a share of the window. The
 * children stay mounted in an inner view that always has the full width, so the moving edge clips
 * them and doesn't squeeze them.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useTheme } from '../../components';
import { usePlayerStore } from '../../player';
import { useCustomWindowDimensions } from '../../utils';

const SLIDE_MS = 300;

/** Opens beside the picture. What it holds stays as it is while the panel is closed. */
export function SidePanel({ children }: { children: ReactNode }) {
  const { selectDeviceType } = useTheme();
  const isOpen = usePlayerStore((state) => state.sidePanelVisible && !state.isInPipMode);
  // A window 1000 wide gives 350 on Medium and Large and 400 on the rest.
  const openWidth = useCustomWindowDimensions().width * selectDeviceType({ Medium: 0.35, Large: 0.35 }, 0.4);
  const [width] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(width, {
      toValue: isOpen ? openWidth : 0,
      duration: SLIDE_MS,
      useNativeDriver: false, // no driver moves a width
    });
    slide.start();
    // Ends a slide under way before the next begins, so two never pull at the same width. The next
    // one starts from wherever it stopped.
    return () => slide.stop();
  }, [width, isOpen, openWidth]);
  return (
    <Animated.View style={{ width, overflow: 'hidden', pointerEvents: isOpen ? 'auto' : 'none' }}>
      <View style={{ width: openWidth, flex: 1 }}>{children}</View>
    </Animated.View>
  );
}
