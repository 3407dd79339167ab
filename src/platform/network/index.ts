import { nativeEvents, nativeModule } from '../native';
import type { Network, NetworkStatus } from './types';

export type * from './types';

interface NetworkReachability {
  getStatus(): Promise<NetworkStatus>;
}
const UNKNOWN: NetworkStatus = { isInternetReachable: null, type: 'unknown' };

export const network: Network = {
  fetch: async () => (await nativeModule<NetworkReachability>('NetworkReachability')?.getStatus()) ?? UNKNOWN,
  subscribe: (listener) => {
    const subscription = nativeEvents.addListener<NetworkStatus>('NetworkStatusChanged', listener);
    return () => subscription.remove();
  },
};
