export interface Shared {
  title?: string;
  url: string;
  message?: string;
}
/** Opens the system's share sheet and waits until it closes. Rejects when it fails. */
export type Share = (shared: Shared) => Promise<void>;
