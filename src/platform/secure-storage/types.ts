import type { KeyValueStorage } from '../storage';

/** Encrypted key-value storage. Each service keeps its own items. A failure of the storage is a rejection. */
export type SecureStorage = (service: string) => KeyValueStorage;
