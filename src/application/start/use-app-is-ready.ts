import { useEffect } from 'react';
import { appStartAnalyticsManager } from '../../app-init';
import { hideSplash, markFirstLaunchAsComplete, useAppDispatch, useAppSelector } from '../../store';

/** Ends the start: the screen that calls it is the first that a viewer can use. */
export function useAppIsReady() {
  const dispatch = useAppDispatch();
  const isSplashShown = useAppSelector(({ splash }) => splash.showSplash);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a configuration that runs again shows the splash again
  useEffect(() => {
    dispatch(markFirstLaunchAsComplete());
    dispatch(hideSplash());
  }, [dispatch, isSplashShown]);
}

/** Reports the application's start, once the film before it has ended. Later reports of the same run count for nothing. */
export function useAppStartReport(isSplashDismissed: boolean) {
  const isConfigured = useAppSelector(({ appConfig }) => !!appConfig.configs);
  useEffect(() => {
    if (isSplashDismissed && isConfigured) void appStartAnalyticsManager.reportAppStart();
  }, [isSplashDismissed, isConfigured]);
}
