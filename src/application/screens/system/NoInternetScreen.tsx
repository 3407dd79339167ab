import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useText } from '../../../localization';
import { navigationSDK } from '../../../navigation';
import { device } from '../../../platform/device';
import { isNetworkAvailable, reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

/**
 * Where the device has a connection and a start fails for want of one all the same, an answer got lost, or the service
 * is out of reach. The next start comes soon, as a session whose renewal got lost can't wait. Further ones would be a
 * burden to the service if they followed each other at once.
 */
const FIRST_RESTART_DELAY_MS = 2000;
const RESTART_DELAY_MS = 10_000;
/** Long enough for a start that fails for want of an answer. */
const SAME_OUTAGE_MS = 60_000;

let lastRestart = Number.NEGATIVE_INFINITY;
const restartDelay = () => (Date.now() - lastRestart < SAME_OUTAGE_MS ? RESTART_DELAY_MS : FIRST_RESTART_DELAY_MS);

/** Stands in front until the network is back, then leads on by itself. */
export function NoInternetScreen({ onRetry }: { onRetry?: () => void }) {
  const dispatch = useAppDispatch();
  const text = useText();
  const isReachable = useAppSelector(({ network }) => network.isInternetReachable);

  const retry = () => {
    if (!isNetworkAvailable() || navigationSDK.resumePendingNavigation()) return;
    if (onRetry) onRetry();
    else if (navigationSDK.getNavigationRef().canGoBack()) navigationSDK.goBack();
    else dispatch(reloadApp());
  };
  const latestRetry = useRef(retry);
  useEffect(() => {
    latestRetry.current = retry;
  });

  const isDelayed = useRef(onRetry !== undefined);
  useEffect(() => {
    if (!isReachable) {
      isDelayed.current = false;
    } else if (isDelayed.current) {
      const timer = setTimeout(() => {
        lastRestart = Date.now();
        latestRetry.current();
      }, restartDelay());
      return () => clearTimeout(timer);
    } else {
      latestRetry.current();
    }
  }, [isReachable]);
  useEffect(() => {
    if (device.system !== 'android') return;
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => !isNetworkAvailable());
    return () => backPresses.remove();
  }, []);

  return (
    <ErrorDisplayTemplate
      title={text('noInternet.title')}
      description={text('noInternet.description')}
      primaryButtonText={text('noInternet.tryAgain')}
      onPrimaryButtonPress={retry}
    />
  );
}

export const NoNetworkScreen = () => <NoInternetScreen />;
