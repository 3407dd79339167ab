import type { OpenChannel, PageMemory, TakeTurn } from './types';

export type * from './types';

/** Devices show the application once. */
export const openPageChannel: OpenChannel = () => ({ tell: () => undefined });

export const takeTurn: TakeTurn = async () => undefined;

/** There's nothing to tell apart. */
export const pageMemory: PageMemory = { read: () => undefined, keep: () => undefined };
