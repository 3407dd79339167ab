import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useText } from '../../../localization';
import { navigationSDK } from '../../../navigation';
import { device } from '../../../platform/device';
import { isNetworkAvailable, reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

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

  useEffect(() => {
    if (isReachable) latestRetry.current();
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
