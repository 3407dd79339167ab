import type { ComponentType, Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import type { NativeEvents, NativeModules, NativeViews } from './contract';

export interface Subscription {
  remove(): void;
}
/** What one native module sends. Browser modules and tests send through it too. */
export interface ModuleEvents<Payloads> {
  addListener<Event extends keyof Payloads>(event: Event, listener: (payload: Payloads[Event]) => void): Subscription;
  emit<Event extends keyof Payloads>(
    event: Event,
    ...payload: undefined extends Payloads[Event] ? [payload?: Payloads[Event]] : [payload: Payloads[Event]]
  ): void;
}
export type ModuleEventsLookup = <Name extends keyof NativeEvents>(module: Name) => ModuleEvents<NativeEvents[Name]>;

/** The module of that name, or null where the host has none. */
export type NativeModuleLookup = <Name extends keyof NativeModules>(name: Name) => NativeModules[Name] | null;

type Properties<Name extends keyof NativeViews> = NativeViews[Name]['properties'];
/** What the view of that name takes: its own properties, and those of every view. Presses each reports in its own way. */
export type NativeViewProps<Name extends keyof NativeViews> = Properties<Name> &
  Omit<ViewProps, keyof Properties<Name> | 'onPressIn' | 'onPressOut'>;
/** The view of that name, or null where the host has none. The same name always gives the same component. */
export type NativeViewLookup = <Name extends keyof NativeViews>(
  name: Name,
) => ComponentType<NativeViewProps<Name> & { ref?: Ref<View> }> | null;

type Commands<Name extends keyof NativeViews> = NativeViews[Name] extends { commands: infer Known } ? Known : never;
type Details<Command> = Command extends (...details: infer All) => void ? All : never;
/** Calls a command of a mounted native view; a view that lacks it ignores the call. */
export type ViewCommandDispatch = <Name extends keyof NativeViews, Command extends keyof Commands<Name> & string>(
  name: Name,
  view: unknown,
  command: Command,
  ...details: Details<Commands<Name>[Command]>
) => void;
/** The number by which native code knows a mounted view, for a view or for the target of its layout event. */
export type ViewNumber = (view: unknown) => number | undefined;
