import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
  type Theme,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { address } from '../platform/address';
import { notePageBefore } from '../platform/back-key';
import { navigationSDK } from './navigation-sdk';

export const defaultNavigationTheme: Theme = DefaultTheme;

const leaveRoute = () => {
  if (!navigationSDK.getNavigationRef().canGoBack()) return false;
  navigationSDK.goBack();
  return true;
};

/** Listens before any screen does, so that the screens are asked first. */
function HostNavigation() {
  useEffect(() => {
    const backPresses = BackHandler.addEventListener('hardwareBackPress', leaveRoute);
    const stopFollowing = navigationSDK.followAddress();
    const stopLinks = address.subscribeToLinks((link) => {
      navigationSDK.setDeepLinkUrl(link).catch(() => undefined);
    });
    return () => {
      backPresses.remove();
      stopFollowing();
      stopLinks();
    };
  }, []);
  return null;
}

const NO_TITLES = { enabled: false };

interface Props {
  theme?: Theme;
  /** The stack to begin with, in place of the navigator's first route. */
  initialState?: PartialState<NavigationState>;
  onStateChange?: (state: NavigationState) => void;
  children?: ReactNode;
}

/** Holds the navigation state of everything inside it. */
export function NavigationProvider({ theme, initialState, onStateChange, children }: Props) {
  const handleChange = () => {
    navigationSDK.onStateChange();
    notePageBefore(navigationSDK.getNavigationRef().canGoBack());
    const state = navigationSDK.getNavigationRef().getRootState();
    if (state) onStateChange?.(state);
  };
  return (
    <NavigationContainer
      ref={navigationSDK.getNavigationRef()}
      theme={theme}
      initialState={initialState}
      documentTitle={NO_TITLES}
      onReady={handleChange}
      onStateChange={handleChange}
    >
      <HostNavigation />
      {children}
    </NavigationContainer>
  );
}
