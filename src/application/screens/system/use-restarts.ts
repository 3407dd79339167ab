import { useState } from 'react';
import { isNetworkAvailable, useAskAgain } from '../../../store';

/**
 * Where the device has a connection and a start fails all the same, an answer got lost, or a service is out of order.
 * The next start comes soon, as a session whose renewal got lost can't wait. Further ones would be a burden to the
 * service, and to whoever reads the notice, if they followed each other at once.
 */
const FIRST_PAUSE_MS = 2000;
const PAUSE_MS = 10_000;
/** Long enough for a start that fails for want of an answer. */
const SAME_OUTAGE_MS = 60_000;

let lastRestart = Number.NEGATIVE_INFINITY;

const judgeFailure = () => ({
  isConnected: isNetworkAvailable(),
  shortestPauseMs: Date.now() - lastRestart < SAME_OUTAGE_MS ? PAUSE_MS : FIRST_PAUSE_MS,
});

/** Starts the application again, now and then, for as long as the notice of a failed start shows. */
export function useRestarts(restart: (() => void) | undefined): void {
  const [{ isConnected, shortestPauseMs }] = useState(judgeFailure);
  const askAgain = () => {
    if (isConnected) lastRestart = Date.now();
    restart?.();
  };
  useAskAgain({ error: restart, askAgain, shortestPauseMs });
}
