import { useEffect, useState } from 'react';

export interface Debounced<Args extends unknown[]> {
  (...args: Args): void;
  /** Drops the pending run; call it when the owner goes away. */
  cancel(): void;
}

/** Runs `fn` with the arguments of the last call, `delayMs` after that call. */
export const debounce = <Args extends unknown[]>(fn: (...args: Args) => void, delayMs: number): Debounced<Args> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const run = (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(fn, delayMs, ...args);
  };
  return Object.assign(run, { cancel: () => clearTimeout(timer) });
};

/** The value once it has stayed the same for `delayMs`. */
export const useDebounce = <T>(value: T, delayMs: number): T => {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return settled;
};
