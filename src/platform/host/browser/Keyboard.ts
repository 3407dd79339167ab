import { EventEmitter } from 'eventemitter3';
import type { KeyboardEvent, KeyboardEventName } from 'react-native';
import { Keyboard as PlainKeyboard } from 'react-native-web';
import { pageSize, visibleHeight } from './browser-window';

/** Smaller changes come from the browser's own bars. */
const SMALLEST_KEYBOARD = 120;

const events = new EventEmitter();
let height = 0;

const emit = (names: KeyboardEventName[]) => {
  const page = pageSize();
  const end = { screenX: 0, screenY: page.height - height, width: page.width, height };
  const event = { duration: 0, easing: 'keyboard', endCoordinates: end } as KeyboardEvent;
  for (const name of names) events.emit(name, event);
};

// The on-screen keyboard of a phone's browser covers the page's lower part; a desktop has none.
const onViewChange = () => {
  const covered = pageSize().height - visibleHeight();
  const next = covered >= SMALLEST_KEYBOARD ? Math.round(covered) : 0;
  if (next === height) return;
  const wasShown = height > 0;
  height = next;
  if (!next) emit(['keyboardWillHide', 'keyboardDidHide']);
  else if (!wasShown) emit(['keyboardWillShow', 'keyboardDidShow']);
  emit(['keyboardWillChangeFrame', 'keyboardDidChangeFrame']);
};

let started = false;
export const Keyboard = {
  dismiss: () => PlainKeyboard.dismiss(),
  isVisible: () => height > 0,
  metrics: () => undefined,
  scheduleLayoutAnimation: () => {},
  removeAllListeners: (name: KeyboardEventName) => {
    events.removeAllListeners(name);
  },
  addListener: (name: KeyboardEventName, listener: (event: KeyboardEvent) => void) => {
    if (!started) {
      started = true;
      window.visualViewport?.addEventListener('resize', onViewChange);
    }
    events.on(name, listener);
    return {
      remove: () => {
        events.off(name, listener);
      },
    };
  },
};
