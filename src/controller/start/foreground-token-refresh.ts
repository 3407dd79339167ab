import { useEffect } from 'react';
import { AppState } from 'react-native';
import { refreshVantelTokens } from '../../api';
import { type AppDispatch, isNetworkAvailable, store } from '../../store';
import { AppConfigureState } from '../../types';

/** Each is waited for before its try: a connection often takes a while to come back. */
const RETRY_DELAYS_MS = [0, 1500, 3000, 5000];

const wait = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** Renews the service tokens when the viewer comes back, so that the first requests after a long pause succeed. */
export function useForegroundTokenRefresh({
  appConfigureState,
  dispatch,
}: {
  appConfigureState: AppConfigureState;
  dispatch: AppDispatch;
}): void {
  useEffect(() => {
    let previousState = AppState.currentState;
    let wasBackgrounded = false;
    let isCancelled = false;
    const isOver = () => isCancelled || AppState.currentState !== 'active';

    const refreshTokensWithRetry = async () => {
      for (const delay of RETRY_DELAYS_MS) {
        if (isOver()) return;
        if (delay > 0) {
          await wait(delay);
          if (isOver()) return;
        }
        if (!isNetworkAvailable()) continue;
        try {
          await refreshVantelTokens({ dispatch, getState: store.getState }, false);
          return;
        } catch {
          // the next try may do better
        }
      }
    };

    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') wasBackgrounded = true;
      const isBack = state === 'active' && previousState === 'background' && wasBackgrounded;
      previousState = state;
      if (isBack && appConfigureState === AppConfigureState.CONFIGURED) void refreshTokensWithRetry();
    });
    return () => {
      isCancelled = true;
      subscription.remove();
    };
  }, [appConfigureState, dispatch]);
}
