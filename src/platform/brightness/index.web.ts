import type { Brightness } from './types';

export type * from './types';

/** The darkest that still lets the viewer find the way back. */
const DARKEST = 0.85;

let current = 1;
let shade: HTMLElement | undefined;

/** A browser can't dim the screen; a dark layer over the page looks the same. */
export const brightness: Brightness = {
  get: async () => current,
  set: async (level) => {
    current = level < 0 ? 1 : Math.min(level, 1);
    if (current === 1) {
      shade?.remove();
      return;
    }
    shade ??= document.createElement('div');
    shade.style.cssText = `position: fixed; inset: 0; z-index: 2147483647; pointer-events: none; background: #000; opacity: ${(1 - current) * DARKEST}`;
    document.body.append(shade);
  },
};
