import type { PageLook, ShowPageName } from './types';

export type * from './types';

/** Devices present the application as it was installed. */
export const showPageLook = (_look: PageLook): void => {};

/** A screen reader on a device reads a new page by itself. */
export const showPageName: ShowPageName = () => {};
