import { useSyncExternalStore } from 'react';
import { isComputer } from '../device/chosen-device';
import type { SetFullScreen, UseFullScreen } from './types';

export type * from './types';

const follow = (onChange: () => void) => {
  document.addEventListener('fullscreenchange', onChange);
  return () => document.removeEventListener('fullscreenchange', onChange);
};
const isOn = () => !!document.fullscreenElement;

/** On a computer what fills the window still has the browser's bars above it. */
export const useFullScreen: UseFullScreen = () => {
  const isOnNow = useSyncExternalStore(follow, isOn);
  return document.fullscreenEnabled && isComputer() ? isOnNow : undefined;
};

export const setFullScreen: SetFullScreen = (on) => {
  if (on === isOn() || !document.fullscreenEnabled || !isComputer()) return;
  const change = on ? document.documentElement.requestFullscreen() : document.exitFullscreen();
  change.catch(() => undefined);
};
