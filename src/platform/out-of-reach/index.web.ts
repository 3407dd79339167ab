import type { OutOfReach } from './types';

export const outOfReach: OutOfReach = (view) => {
  // React Native's views are the browser's elements here
  const element = view as unknown as HTMLElement | null;
  element?.setAttribute('inert', '');
  return () => element?.removeAttribute('inert');
};
