import { moduleEvents, nativeModule } from '../native';
import type { Network, NetworkStatus } from './types';

export type * from './types';

const UNKNOWN: NetworkStatus = { isInternetReachable: null, type: 'unknown' };

export const network: Network = {
  fetch: async () => (await nativeModule('NetworkReachability')?.getStatus()) ?? UNKNOWN,
  subscribe: (listener) => {
    const subscription = moduleEvents('NetworkReachability').addListener('NetworkStatusChanged', listener);
    return () => subscription.remove();
  },
};
