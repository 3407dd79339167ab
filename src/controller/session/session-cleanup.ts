import { useCallback, useEffect, useRef } from 'react';
import { appController } from '../app/app-controller';

export interface SessionCleanupOptions {
  onCleanup?: () => unknown;
}

/** Releases what the application holds when the calling component closes, or when `cleanup` is called. */
export function useAppSessionCleanup({ onCleanup }: SessionCleanupOptions = {}) {
  const latest = useRef(onCleanup);
  useEffect(() => {
    latest.current = onCleanup;
  });
  const cleanup = useCallback(async () => {
    try {
      await latest.current?.();
    } catch {
      // Nobody is left to tell; the application's own things are released in any case.
    }
    try {
      await appController.cleanup();
    } catch {
      // As above.
    }
  }, []);
  useEffect(() => () => void cleanup(), [cleanup]);
  return { cleanup };
}
