import type { ComponentType } from 'react';
import {
  DeviceEventEmitter,
  findNodeHandle,
  NativeModules,
  requireNativeComponent,
  TurboModuleRegistry,
  UIManager,
} from 'react-native';
import { registeredModule, registeredView, registerNativeView } from './registry';
import type {
  NativeEvents,
  NativeModuleLookup,
  NativeViewLookup,
  ViewCommandDispatch,
  ViewCommandQuestion,
  ViewNumber,
} from './types';

export const nativeModule: NativeModuleLookup = <Module extends object>(name: string) =>
  (registeredModule(name) ?? TurboModuleRegistry.get(name) ?? NativeModules[name] ?? null) as Module | null;

export const nativeView: NativeViewLookup = <Props>(name: string) => {
  if (!registeredView(name) && UIManager.hasViewManagerConfig(name)) {
    registerNativeView(name, requireNativeComponent<Record<string, unknown>>(name) as ComponentType);
  }
  return registeredView(name) as ComponentType<Props> | null;
};

export const nativeEvents: NativeEvents = {
  addListener: (event, listener) => DeviceEventEmitter.addListener(event, listener),
  emit: (event, payload) => DeviceEventEmitter.emit(event, payload),
};

export const dispatchViewCommand: ViewCommandDispatch = (view, command, args = []) => {
  const handle = findNodeHandle(view as Parameters<typeof findNodeHandle>[0]);
  if (handle !== null) UIManager.dispatchViewManagerCommand(handle, command, [...args]);
};

export const offersViewCommand: ViewCommandQuestion = (name, _view, command) =>
  UIManager.getViewManagerConfig(name)?.Commands?.[command] !== undefined;

export const viewNumber: ViewNumber = (view) =>
  typeof view === 'number' ? view : (findNodeHandle(view as Parameters<typeof findNodeHandle>[0]) ?? undefined);
