import type { AppUpdate } from './types';

/** A page is as new as its last load. */
export const appUpdate: AppUpdate = {
  isAvailable: true,
  start: async () => location.reload(),
};
