import { EventEmitter } from 'eventemitter3';
import { browserModules } from './browser-modules';
import { browserViews } from './browser-views';
import { registeredModule, registeredView, registerNativeModule } from './registry';
import type {
  ModuleEvents,
  ModuleEventsLookup,
  NativeModuleLookup,
  NativeViewLookup,
  ViewCommandDispatch,
  ViewNumber,
} from './types';

export const nativeModule: NativeModuleLookup = (name) => {
  const known = registeredModule(name);
  const own = browserModules[name];
  if (known || !own) return known;
  registerNativeModule(name, own);
  return registeredModule(name);
};

export const nativeView: NativeViewLookup = (name) => registeredView(name) ?? browserViews[name] ?? null;

const all = new EventEmitter();
const events: ModuleEvents<Record<string, unknown>> = {
  addListener: (event, listener) => {
    all.on(event, listener);
    return { remove: () => all.off(event, listener) };
  },
  emit: (event, payload) => {
    all.emit(event, payload);
  },
};
export const moduleEvents: ModuleEventsLookup = () => events as ModuleEvents<never>;

// A browser view offers its commands as functions of its handle.
export const dispatchViewCommand: ViewCommandDispatch = (_name, view, command, ...details) => {
  const handler = (view as Record<string, unknown> | null)?.[command];
  if (typeof handler === 'function') handler.apply(view, details);
};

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
