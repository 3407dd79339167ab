import type { PageLook } from './types';

export type * from './types';

/** Devices present the application as it was installed. */
export const showPageLook = (_look: PageLook): void => {};
