import type { Volume } from './types';

export type * from './types';

let current = 1;
const listeners = new Set<(level: number) => void>();

const isMedia = (target: unknown): target is HTMLMediaElement => target instanceof HTMLMediaElement;
const onPlay = ({ target }: Event) => {
  if (isMedia(target)) target.volume = current;
};
let following = false;

/** The page's own volume: a browser can't reach the system's. It holds for everything that plays in the page. */
export const volume: Volume = {
  get: async () => current,
  set: async (level) => {
    current = Math.min(Math.max(level, 0), 1);
    if (!following) {
      following = true;
      document.addEventListener('play', onPlay, true);
    }
    for (const media of document.querySelectorAll<HTMLMediaElement>('video, audio')) media.volume = current;
    for (const listener of [...listeners]) listener(current);
  },
  subscribe: (listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
