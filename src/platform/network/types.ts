export type NetworkType = 'wifi' | 'cellular' | 'ethernet' | 'other' | 'none' | 'unknown';
export interface NetworkStatus {
  /** null until the host has found out. */
  isInternetReachable: boolean | null;
  type: NetworkType;
}
export interface Network {
  fetch(): Promise<NetworkStatus>;
  /** Reports every change from now on. The answer ends the reports. */
  subscribe(listener: (status: NetworkStatus) => void): () => void;
}
