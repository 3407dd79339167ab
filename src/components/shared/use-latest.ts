import { type RefObject, useLayoutEffect, useRef } from 'react';

/** A reference to what the component was last drawn with, for handlers that keep their identity. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
