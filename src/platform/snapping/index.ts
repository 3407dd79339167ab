import type { PagerStyle, SnapStyles } from './types';

/** Devices snap by the scroll view's own `snapToInterval`. */
export const horizontalSnap: SnapStyles = { list: () => undefined, item: undefined };

export const pagerBox: PagerStyle = undefined;
