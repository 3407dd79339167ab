import type { OpenChannel, PageMemory } from './types';

export type * from './types';

/** Devices show the application once. */
export const openPageChannel: OpenChannel = () => ({ tell: () => undefined });

/** There's nothing to tell apart. */
export const pageMemory: PageMemory = { read: () => undefined, keep: () => undefined };
