import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { WindowSize } from './device';

/** The last laid-out size of the view that gets `onLayout`; absent before the first layout. */
export const useOnLayoutState = () => {
  const [size, setSize] = useState<WindowSize>();
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    // A page that another one covers has no size, and comes back as it was.
    if (width === 0 || height === 0) return;
    setSize((last) => (last?.width === width && last.height === height ? last : { width, height }));
  }, []);
  return { size, onLayout };
};
