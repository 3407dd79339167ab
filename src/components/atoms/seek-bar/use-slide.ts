import { useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { valueAtShare } from './slider-values';

export interface SlideRange {
  minimumValue: number;
  maximumValue: number;
  value: number;
  /** 0 is continuous. */
  step: number;
}

export interface SlideHandlers {
  /** The handlers get a list, whose first entry is the thumb's value. */
  onSlidingStart?: (values: number[]) => void;
  onValueChange?: (values: number[]) => void;
  onSlidingComplete?: (values: number[]) => void;
}

/** Follows a finger along a track: from left to right, or from the bottom up. */
export function useSlide({ minimumValue, maximumValue, value, step }: SlideRange, on: SlideHandlers, upwards = false) {
  const length = useRef(0);
  const start = useRef({ page: 0, own: 0 });
  const [held, setHeld] = useState<number | null>(null);

  const pageOf = ({ nativeEvent }: GestureResponderEvent) => (upwards ? nativeEvent.pageY : nativeEvent.pageX);
  const valueAt = (event: GestureResponderEvent) => {
    const place = start.current.own + pageOf(event) - start.current.page;
    const share = length.current ? place / length.current : 0;
    return valueAtShare(upwards ? 1 - share : share, minimumValue, maximumValue, step);
  };
  const moveTo = (next: number) => {
    if (next === (held ?? value)) return;
    setHeld(next);
    on.onValueChange?.([next]);
  };
  const release = (event: GestureResponderEvent) => {
    const last = valueAt(event);
    setHeld(null);
    on.onSlidingComplete?.([last]);
  };

  const area = {
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      length.current = upwards ? layout.height : layout.width;
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: () => true,
    // A list around the track may not take the finger away from it.
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event: GestureResponderEvent) => {
      const { locationX, locationY } = event.nativeEvent;
      start.current = { page: pageOf(event), own: upwards ? locationY : locationX };
      on.onSlidingStart?.([held ?? value]);
      moveTo(valueAt(event));
    },
    onResponderMove: (event: GestureResponderEvent) => moveTo(valueAt(event)),
    onResponderRelease: release,
    onResponderTerminate: release,
  };
  return { shown: held ?? value, isHeld: held !== null, area };
}
