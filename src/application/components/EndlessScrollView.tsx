import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** Of the height that shows. */
const NEAR_END = 0.5;

interface Props extends Omit<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll'> {
  /** Less than half a page is left below. Comes again and again until there's more. */
  onNearEnd?: () => void;
}

/**
 * A page that says when its end comes near. A list inside can't: it doesn't scroll by itself, takes all of its height
 * for seen, and would ask for one page after the other at once.
 */
export function EndlessScrollView({ onNearEnd, ...props }: Props) {
  const measures = useRef({ offset: 0, height: 0, contentHeight: 0 });
  const measure = (change: Partial<typeof measures.current>) => {
    Object.assign(measures.current, change);
    const { offset, height, contentHeight } = measures.current;
    if (height && contentHeight && contentHeight - offset - height < NEAR_END * height) onNearEnd?.();
  };
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, contentHeight) => measure({ contentHeight })}
      onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
    />
  );
}
