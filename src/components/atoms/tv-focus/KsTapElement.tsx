import type { ReactNode, RefObject } from 'react';
import { View } from 'react-native';
import { TapGestureHandler, type TapGestureHandlerStateChangeEvent } from 'react-native-gesture-handler';

export interface KsTapElementProps {
  /** Both are called on every change of their gesture's state. */
  onSingleTap?: (event: TapGestureHandlerStateChangeEvent) => void;
  onDoubleTap?: (event: TapGestureHandlerStateChangeEvent) => void;
  doubleTapRef: RefObject<unknown>;
  children?: ReactNode;
}

/** Tells one tap from two: the first counts only once it's clear that no second follows. */
export function KsTapElement({ onSingleTap, onDoubleTap, doubleTapRef, children }: KsTapElementProps) {
  return (
    <TapGestureHandler onHandlerStateChange={onSingleTap} waitFor={doubleTapRef}>
      <TapGestureHandler ref={doubleTapRef as never} onHandlerStateChange={onDoubleTap} numberOfTaps={2}>
        <View>{children}</View>
      </TapGestureHandler>
    </TapGestureHandler>
  );
}
