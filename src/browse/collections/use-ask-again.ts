import { useCallback } from 'react';
import { useLatest } from '../../components';
import { useFocusEffect } from '../../navigation';
import { useAppSelector } from '../../store';

const NEXT_TRY_MS = 5000;

interface FailedList {
  /** Why the last request failed. */
  error: unknown;
  /** Whether the list shows something: a page is missing then, not the whole list. */
  hasRecords: boolean;
  askAgain: () => void;
}

/**
 * Asks again for what failed, when the viewer returns to the page and when the connection is back. A list that doesn't
 * fill the screen can't be scrolled for more, so a missing page is also asked for every few seconds.
 */
export function useAskAgain({ error, hasRecords, askAgain }: FailedList): void {
  const isOnline = useAppSelector(({ network }) => network.isInternetReachable !== false);
  const latest = useLatest({ error, askAgain });
  useFocusEffect(
    useCallback(() => {
      if (isOnline && latest.current.error) latest.current.askAgain();
    }, [isOnline, latest]),
  );
  const isPageMissing = !!error && hasRecords;
  useFocusEffect(
    useCallback(() => {
      if (!isPageMissing || !isOnline) return;
      const timer = setInterval(() => latest.current.askAgain(), NEXT_TRY_MS);
      return () => clearInterval(timer);
    }, [isPageMissing, isOnline, latest]),
  );
}
