import { EventEmitter } from 'eventemitter3';
import type { AppEmitter } from '../types';

/** Listeners are called in the order in which they came. */
export const createEmitter = (): AppEmitter => {
  const events = new EventEmitter();
  return {
    on: (name, listener) => {
      events.on(name, listener);
      return () => events.off(name, listener);
    },
    emit: (name, ...payload) => void events.emit(name, ...payload),
  };
};
