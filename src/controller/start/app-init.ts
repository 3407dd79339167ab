/*
 * Listens for the READY payload of the initialization event and runs the start sequence for each
 * one, passing loading state and failure back to the component. A later READY overtakes a run that
 * is still going, and unmounting overtakes it as well. Localization and the token refresh on
 * return to the foreground are hooked up alongside and don't wait for the sequence.
 */
import { useEffect, useRef, useState } from 'react';
import { useFetchLocalization } from '../../localization';
import { useAppDispatch, useAppSelector } from '../../store';
import { SystemMessageStage } from '../../types';
import { appController } from '../app/app-controller';
import { INIT_STATE_EVENT, READY } from '../app/emitter';
import { useForegroundTokenRefresh } from './foreground-token-refresh';
import { runStartSequence, type StartSequenceOptions } from './start-sequence';
import { useSystemMessages } from './system-messages';

/** Runs the rest of the start whenever the packages have been configured, and says when it has ended. */
export function useAppInit(options: StartSequenceOptions): { isLoading: boolean; error?: Error } {
  const dispatch = useAppDispatch();
  const configs = useAppSelector(({ appConfig }) => appConfig.configs);
  const appConfigureState = useAppSelector(({ appState }) => appState.appConfigureState);
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<Error>();
  const { fetchSystemMessages } = useSystemMessages(SystemMessageStage.Launch);
  useFetchLocalization(configs);
  useForegroundTokenRefresh({ appConfigureState, dispatch });

  // Kept in a ref so that new options from a render reach the next run without subscribing again,
  // which would overtake a run under way.
  const latestOptions = useRef(options);
  useEffect(() => {
    latestOptions.current = options;
  });
  useEffect(() => {
    let currentRun = 0;
    const stopListening = appController.emitter.on(INIT_STATE_EVENT, (payload: string) => {
      if (payload !== READY) return;
      currentRun += 1;
      const run = currentRun;
      runStartSequence({
        ...latestOptions.current,
        fetchSystemMessages,
        setIsLoading,
        // With a second READY currentRun becomes 2, so the run that holds 1 stops at its next
        // step.
        isWanted: () => run === currentRun,
      }).catch((cause: unknown) =>
        setError(cause instanceof Error ? cause : new Error('Failed to initialize app', { cause })),
      );
    });
    // Runs count from 1, so 0 matches none of them and a pending one ends without touching the
    // state.
    return () => {
      currentRun = 0;
      stopListening();
    };
  }, [fetchSystemMessages]);

  return { isLoading, error };
}
