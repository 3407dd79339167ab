import { useRef, useState } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { shareOfValue, valueAtShare } from './slider-values';

/** How far a key or a screen reader goes at once where nothing else is asked, as a share of the track. */
const STRIDE = 0.05;
const DIRECTIONS: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  increment: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  decrement: -1,
};
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

export interface SlideRange {
  minimumValue: number;
  maximumValue: number;
  value: number;
  /** 0 is continuous. */
  step: number;
  /** How far a key or a screen reader goes at once. */
  stride?: number;
  /** Only shows its value. */
  isFixed?: boolean;
}

export interface SlideHandlers {
  /** The handlers get a list, whose first entry is the thumb's value. */
  onSlidingStart?: (values: number[]) => void;
  onValueChange?: (values: number[]) => void;
  onSlidingComplete?: (values: number[]) => void;
}

/** Follows a finger along a track: from left to right, or from the bottom up. Keys and screen readers take strides. */
export function useSlide(range: SlideRange, on: SlideHandlers, upwards = false) {
  const { minimumValue, maximumValue, value, step, isFixed = false } = range;
  const { stride = (maximumValue - minimumValue) * STRIDE } = range;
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

  const goOn = (name: string) => {
    const direction = DIRECTIONS[name];
    if (!direction) return false;
    const share = shareOfValue(value + direction * stride, minimumValue, maximumValue);
    const next = valueAtShare(share, minimumValue, maximumValue, step);
    on.onSlidingStart?.([value]);
    on.onValueChange?.([next]);
    on.onSlidingComplete?.([next]);
    return true;
  };
  const keys = {
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault(): void }) => {
      if (goOn(event.nativeEvent.key)) event.preventDefault();
    },
  };

  const area = {
    accessible: true,
    accessibilityRole: 'adjustable',
    'aria-valuemin': minimumValue,
    'aria-valuemax': maximumValue,
    'aria-valuenow': held ?? value,
    ...(isFixed
      ? { 'aria-disabled': true }
      : {
          focusable: true,
          accessibilityActions: ACTIONS,
          onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => void goOn(nativeEvent.actionName),
          ...(keys as object),
        }),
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
  } as const;
  return { shown: held ?? value, isHeld: held !== null, area };
}
