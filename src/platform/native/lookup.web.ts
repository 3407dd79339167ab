import { EventEmitter } from 'eventemitter3';
import type { ComponentType } from 'react';
import { browserModule } from './browser-modules';
import { browserView } from './browser-views';
import { registeredModule, registeredView, registerNativeModule } from './registry';
import type {
  NativeEvents,
  NativeModuleLookup,
  NativeViewLookup,
  ViewCommandDispatch,
  ViewCommandQuestion,
  ViewNumber,
} from './types';

export const nativeModule: NativeModuleLookup = <Module extends object>(name: string) => {
  const known = registeredModule(name);
  if (known) return known as Module;
  const own = browserModule(name);
  if (own) registerNativeModule(name, own);
  return registeredModule(name) as Module | null;
};

export const nativeView: NativeViewLookup = <Props>(name: string) =>
  (registeredView(name) ?? browserView(name)) as ComponentType<Props> | null;

const events = new EventEmitter();
export const nativeEvents: NativeEvents = {
  addListener: (event, listener) => {
    events.on(event, listener);
    return { remove: () => events.off(event, listener) };
  },
  emit: (event, payload) => {
    events.emit(event, payload);
  },
};

// A browser view offers its commands as functions of its handle.
export const dispatchViewCommand: ViewCommandDispatch = (view, command, args = []) => {
  const handler = (view as Record<string, unknown> | null)?.[command];
  if (typeof handler === 'function') handler.apply(view, args);
};

export const offersViewCommand: ViewCommandQuestion = (_name, view, command) =>
  typeof (view as Record<string, unknown> | null)?.[command] === 'function';

// Here a view is its own handle: an element of the page. It gets a number when somebody first asks for it.
const numbers = new WeakMap<object, number>();
let numbered = 0;
export const viewNumber: ViewNumber = (view) => {
  if (!view || typeof view !== 'object') return undefined;
  const known = numbers.get(view);
  if (known) return known;
  numbers.set(view, ++numbered);
  return numbered;
};
