import type { OutOfReach, WhileHidden } from './types';

export const whileHidden: WhileHidden = (isHidden) => ({ 'aria-hidden': isHidden });

/** On devices the property `aria-hidden` is enough. */
export const outOfReach: OutOfReach = () => {};
