import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { AppState } from 'react-native';
import { type NetworkStatus, network } from '../../platform/network';
import { updateInternetReachable, useAppDispatch, useAppSelector } from '../../store';
import type { NetworkState } from '../../types';

export const NetworkContext = createContext<NetworkState>({ isInternetReachable: true, showNetworkFailure: false });

/** Keeps the store informed about the device's connection, and hands its word on to the components inside. */
export function NetworkContextProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.network);

  useEffect(() => {
    const record = ({ isInternetReachable, type }: NetworkStatus) => {
      // What a sleeping application hears is often wrong; it checks again when it wakes up.
      if (isInternetReachable === null || AppState.currentState !== 'active') return;
      dispatch(updateInternetReachable({ isInternetReachable, networkType: type }));
    };
    const check = () => network.fetch().then(record, () => {});
    check();
    const stopFollowing = network.subscribe(record);
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') check();
    });
    return () => {
      stopFollowing();
      appState.remove();
    };
  }, [dispatch]);

  return <NetworkContext value={status}>{children}</NetworkContext>;
}

export const useNetworkStatus = (): NetworkState => useContext(NetworkContext);
