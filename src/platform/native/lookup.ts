/*
 * Finds modules, views and events of the host by name. What the registry holds wins over what
 * React Native offers, and a view found through React Native is entered there, so later lookups
 * end at the registry. Commands go out by a view's node handle.
 */
import {
  DeviceEventEmitter,
  findNodeHandle,
  NativeEventEmitter,
  NativeModules,
  requireNativeComponent,
  TurboModuleRegistry,
  UIManager,
} from 'react-native';
import { registeredModule, registeredView, registerNativeView } from './registry';
import type {
  ModuleEvents,
  ModuleEventsLookup,
  NativeModuleLookup,
  NativeViewLookup,
  ViewCommandDispatch,
  ViewNumber,
} from './types';

export const nativeModule: NativeModuleLookup = (name) =>
  registeredModule(name) ?? (TurboModuleRegistry.get(name) as never) ?? NativeModules[name] ?? null;

export const nativeView: NativeViewLookup = (name) => {
  // A second component for the same name would be another type to React, which would then mount
  // the view anew.
  if (!registeredView(name) && UIManager.hasViewManagerConfig(name)) {
    registerNativeView(name, requireNativeComponent(name));
  }
  return registeredView(name);
};

/** A module of iOS sends nothing before somebody has subscribed through the module itself. */
export const moduleEvents: ModuleEventsLookup = (name) => {
  const module = nativeModule(name);
  return (module ? new NativeEventEmitter(module as never) : DeviceEventEmitter) as unknown as ModuleEvents<never>;
};

export const dispatchViewCommand: ViewCommandDispatch = (_name, view, command, ...details) => {
  const handle = findNodeHandle(view as Parameters<typeof findNodeHandle>[0]);
  // Without a handle, as for a null view, the command is dropped silently.
  if (handle !== null) UIManager.dispatchViewManagerCommand(handle, command, details);
};

export const viewNumber: ViewNumber = (view) =>
  typeof view === 'number' ? view : (findNodeHandle(view as Parameters<typeof findNodeHandle>[0]) ?? undefined);
