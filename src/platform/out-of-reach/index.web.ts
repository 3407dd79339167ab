import type { OutOfReach, WhileHidden } from './types';

export const whileHidden: WhileHidden = (isHidden) => ({ 'aria-hidden': isHidden, inert: isHidden });

export const outOfReach: OutOfReach = (view) => {
  // React Native's views are the browser's elements here
  const element = view as unknown as HTMLElement | null;
  element?.setAttribute('inert', '');
  return () => element?.removeAttribute('inert');
};
