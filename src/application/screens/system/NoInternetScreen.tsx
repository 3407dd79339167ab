/*
 * Draws the offline notice and decides where to go once the network is back. With `onRetry` it
 * leaves the timing of new attempts to `useRestarts`; without it, an effect leads on as soon as
 * the store says that the internet is reachable. The button and both automatic ways run the same
 * `retry`.
 */
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../../../components';
import { useText } from '../../../localization';
import { navigationSDK } from '../../../navigation';
import { device } from '../../../platform/device';
import { isNetworkAvailable, reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';
import { useRestarts } from './use-restarts';
import { useWayOut } from './use-way-out';

/** Stands in front until the network is back, then leads on by itself. */
export function NoInternetScreen({ onRetry }: { onRetry?: () => void }) {
  const dispatch = useAppDispatch();
  const text = useText();
  const wayOut = useWayOut();
  const isReachable = useAppSelector(({ network }) => network.isInternetReachable);

  const retry = () => {
    // The order counts: offline nothing happens, and a pending navigation that could be resumed
    // goes before every other way on.
    if (!isNetworkAvailable() || navigationSDK.resumePendingNavigation()) return;
    if (onRetry) onRetry();
    else if (navigationSDK.getNavigationRef().canGoBack()) navigationSDK.goBack();
    else dispatch(reloadApp());
  };
  useRestarts(onRetry && retry);
  // Read through a ref, so the effect below runs on a change of reachability and not whenever
  // `retry` is a new function.
  const goOn = useLatest(onRetry ? undefined : retry);
  useEffect(() => {
    if (isReachable) goOn.current?.();
  }, [isReachable, goOn]);
  useEffect(() => {
    if (device.system !== 'android') return;
    // Returning true tells Android that the press is dealt with, so the back button does nothing
    // while offline.
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => !isNetworkAvailable());
    return () => backPresses.remove();
  }, []);

  return (
    <ErrorDisplayTemplate
      title={text('noInternet.title')}
      description={text('noInternet.description')}
      primaryButtonText={text('noInternet.tryAgain')}
      onPrimaryButtonPress={retry}
      {...wayOut}
    />
  );
}

export const NoNetworkScreen = () => <NoInternetScreen />;
