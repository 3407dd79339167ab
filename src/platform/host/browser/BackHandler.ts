import type { NativeEventSubscription } from 'react-native';
import { startPageHistory } from './page-history';

type Handler = () => boolean | null | undefined;
let handlers: Handler[] = [];

/** The last one who listens is asked first; the first who answers true has dealt with it. */
export const goBack = () => handlers.findLast((handler) => handler()) !== undefined;

/** Browsers end full screen by Escape themselves. Some let the page hear of the key's release alone. */
let hasEndedFullScreen = false;
const onFullScreenChange = () => {
  hasEndedFullScreen = !document.fullscreenElement;
};
const onKeyDown = () => {
  hasEndedFullScreen = false;
};

// A dialog stops the key at the document, and goes back itself.
const onKeyUp = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.defaultPrevented || hasEndedFullScreen) return;
  if (document.fullscreenElement) void document.exitFullscreen();
  else goBack();
};

let started = false;
const start = () => {
  if (started) return;
  started = true;
  startPageHistory(goBack);
  document.addEventListener('fullscreenchange', onFullScreenChange);
  window.addEventListener('keydown', onKeyDown, true);
  window.addEventListener('keyup', onKeyUp);
};

/** Escape and the browser's Back stand for the device's back button. */
export const BackHandler = {
  addEventListener: (_event: 'hardwareBackPress', handler: Handler): NativeEventSubscription => {
    start();
    handlers.push(handler);
    return {
      remove: () => {
        handlers = handlers.filter((one) => one !== handler);
      },
    };
  },
  /** Browsers close only windows that a script has opened; any other is left empty. */
  exitApp: () => {
    window.close();
    location.replace('about:blank');
  },
};
