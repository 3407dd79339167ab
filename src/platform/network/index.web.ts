import type { Network, NetworkStatus, NetworkType } from './types';

export type * from './types';

interface Connection extends EventTarget {
  type?: string;
}
const connection = () => (navigator as { connection?: Connection }).connection;
const TYPES: Record<string, NetworkType> = {
  wifi: 'wifi',
  cellular: 'cellular',
  ethernet: 'ethernet',
  bluetooth: 'other',
  wimax: 'other',
  other: 'other',
};

const status = (): NetworkStatus => {
  if (!navigator.onLine) return { isInternetReachable: false, type: 'none' };
  return { isInternetReachable: true, type: TYPES[connection()?.type ?? ''] ?? 'unknown' };
};

export const network: Network = {
  fetch: async () => status(),
  subscribe: (listener) => {
    const report = () => listener(status());
    const link = connection();
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    link?.addEventListener('change', report);
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
      link?.removeEventListener('change', report);
    };
  },
};
