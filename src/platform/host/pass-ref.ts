import type { Ref } from 'react';

/** Hands an element on to the reference that a caller gave. */
export const passRef = <T>(ref: Ref<T> | undefined, element: T | null) => {
  if (typeof ref === 'function') ref(element);
  else if (ref) ref.current = element;
};
