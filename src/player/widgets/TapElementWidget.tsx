import { type ReactNode, useRef } from 'react';
import { State, type TapGestureHandlerStateChangeEvent } from 'react-native-gesture-handler';
import { KsTapElement } from '../../components';

interface Props {
  /** Hears when the tap happened. */
  onSingleTap: (timeStamp: number) => void;
  /** Hears where, from the left side of the view. */
  onDoubleTap?: (x: number) => void;
  children?: ReactNode;
}

/** A gesture reports every change of its state; only the last one of a tap counts. */
const isTap = ({ nativeEvent }: TapGestureHandlerStateChangeEvent) => nativeEvent.state === State.ACTIVE;

export function TapElementWidget({ onSingleTap, onDoubleTap, children }: Props) {
  const doubleTapRef = useRef(null);
  return (
    <KsTapElement
      doubleTapRef={doubleTapRef}
      onSingleTap={(event) => {
        const { timeStamp, timestamp } = event as { timeStamp?: number; timestamp?: number };
        if (isTap(event)) onSingleTap(timeStamp || timestamp || 0);
      }}
      onDoubleTap={(event) => {
        if (isTap(event)) onDoubleTap?.(event.nativeEvent.x);
      }}
    >
      {children}
    </KsTapElement>
  );
}
