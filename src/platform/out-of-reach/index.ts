import type { OutOfReach } from './types';

/** On devices the property `aria-hidden` is enough. */
export const outOfReach: OutOfReach = () => {};
