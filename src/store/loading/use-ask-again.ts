// Whatever a screen loads may fail, and heals by itself: while the screen is in front it's asked for again with growing
// pauses, and at once when the connection is back or the viewer returns. No screen has a way of its own. Take the first
// of these that fits:
//
// - A list that comes page by page: `usePaginatedApi` and the lists built on it (`useGetAllEpisodes` …) do all of it,
//   also for lists that are started with `doRequest`. Draw the placeholder while `data` is unset and `isMissing(error)`
//   is false. The text for an empty list needs a reply: `data` with nothing in it.
// - One record, or anything else that a promise brings: `useLoad(load, args)`.
// - A screen or another component whose code is fetched when it's needed: `later(() => import(…), Placeholder)`
//   of the component library.
// - A list or record that is kept elsewhere, such as in the store: `useAskAgain` below.
//
// What is held stays until something newer has come. "There's no such thing" isn't a failure: it's an answer, which
// `isMissing` recognises, and isn't asked for again.
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { isNetworkAvailable } from '../readers';
import { store } from '../store';

const PAUSES_MS = [2000, 4000, 8000, 16_000, 30_000];

/** Whether a request failed because the service doesn't know what was asked for. */
export const isMissing = (error: unknown): boolean =>
  typeof error === 'object' && error !== null && 'status' in error && (error.status === 404 || error.status === 410);

export interface FailedLoad {
  /** Why the last request failed; anything that counts as true will do. Nothing after a success. */
  error: unknown;
  /** The next request is on its way. */
  isLoading?: boolean;
  askAgain: () => unknown;
  /** No pause is shorter: for what shows, or costs the service a lot. */
  shortestPauseMs?: number;
}

/** Asks again for what failed, for as long as it's missing and the screen around the component is in front. */
export function useAskAgain({ error, isLoading = false, askAgain, shortestPauseMs = 0 }: FailedLoad): void {
  const navigation = use(NavigationContext);
  const latest = useRef(askAgain);
  useLayoutEffect(() => {
    latest.current = askAgain;
  });
  const hasFailed = !!error && !isMissing(error);
  /** How many pauses have passed since it last succeeded, or since the viewer or the connection came back. */
  const pauses = useRef(0);
  useEffect(() => {
    if (!hasFailed && !isLoading) pauses.current = 0;
  }, [hasFailed, isLoading]);

  const isDue = hasFailed && !isLoading;
  useEffect(() => {
    if (!isDue) return;
    const canAsk = () =>
      (navigation?.isFocused() ?? true) && AppState.currentState === 'active' && isNetworkAvailable();
    let timer: ReturnType<typeof setTimeout>;
    const ask = () => {
      wait(); // ends with this effect, as soon as the request shows
      (async () => latest.current())().catch(() => undefined);
    };
    const wait = () => {
      const pause = Math.max(PAUSES_MS[Math.min(pauses.current, PAUSES_MS.length - 1)], shortestPauseMs);
      timer = setTimeout(() => {
        pauses.current++;
        ask();
      }, pause);
    };
    let couldAsk = canAsk();
    if (couldAsk) wait();
    const follow = () => {
      if (couldAsk === canAsk()) return;
      couldAsk = !couldAsk;
      clearTimeout(timer);
      if (!couldAsk) return;
      pauses.current = 0;
      ask();
    };
    const appState = AppState.addEventListener('change', follow);
    const stops = [
      store.subscribe(follow),
      navigation?.addListener('focus', follow),
      navigation?.addListener('blur', follow),
      () => appState.remove(),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop?.();
    };
  }, [isDue, navigation, shortestPauseMs]);
}
