/*
 * Hands remote key events to listeners through one emitter shared by the whole module, for plain
 * code and for components alike. Events aren't stored, so a listener hears only what is emitted
 * while it's subscribed.
 */
import { EventEmitter } from 'eventemitter3';
import { useEffect } from 'react';
import type { HWEvent } from 'react-native';

const events = new EventEmitter<{ key: [HWEvent] }>();
export const emitRemoteEvent = (event: HWEvent) => events.emit('key', event);

export const TVEventHandler = {
  addListener: (listener: (event: HWEvent) => void) => {
    events.on('key', listener);
    return {
      remove: () => {
        events.off('key', listener);
      },
    };
  },
};

export const useTVEventHandler = (handler: (event: HWEvent) => void) => {
  useEffect(() => {
    const subscription = TVEventHandler.addListener(handler);
    // A handler made anew on each render is taken off and added again each time; a stable one
    // keeps its subscription.
    return () => subscription.remove();
  }, [handler]);
};

const nothing = () => {};
/** In the browser Escape always reaches the application, and there are no pans of a remote. */
export const TVEventControl = {
  enableTVMenuKey: nothing,
  disableTVMenuKey: nothing,
  enableTVPanGesture: nothing,
  disableTVPanGesture: nothing,
  enableGestureHandlersCancelTouches: nothing,
  disableGestureHandlersCancelTouches: nothing,
};
