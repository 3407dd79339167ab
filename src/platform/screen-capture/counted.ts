import type { ScreenCapture } from './types';

/** Switches on for the first who asks and off after the last. */
export const countedCapture = (on: () => void, off: () => void): ScreenCapture => {
  let users = 0;
  return {
    protect: () => {
      users += 1;
      if (users === 1) on();
      let released = false;
      return () => {
        if (released) return;
        released = true;
        users -= 1;
        if (users === 0) off();
      };
    },
  };
};
