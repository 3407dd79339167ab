import type { OpenChannel } from './types';

export type * from './types';

/** Devices show the application once. */
export const openPageChannel: OpenChannel = () => ({ tell: () => undefined });
