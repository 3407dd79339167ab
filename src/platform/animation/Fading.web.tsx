import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { FadingProps } from './fading-props';

/** Fades what it holds in and out. What has faded out is gone; what is shown at first is there at once. */
export function Fading({ shown, durationMs, style, ...view }: FadingProps) {
  // Only what stands in the page already can be faded by the browser.
  const [isDrawn, setIsDrawn] = useState(shown);
  useEffect(() => {
    if (shown) {
      const start = requestAnimationFrame(() => setIsDrawn(true));
      return () => cancelAnimationFrame(start);
    }
    const end = setTimeout(() => setIsDrawn(false), durationMs);
    return () => clearTimeout(end);
  }, [shown, durationMs]);

  if (!shown && !isDrawn) return null;
  const fade = {
    opacity: shown && isDrawn ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${durationMs}ms`,
  } as ViewStyle;
  return <View {...view} style={[style, fade]} />;
}
