import type { ComponentType } from 'react';

export interface Subscription {
  remove(): void;
}
/** Device-wide events, sent by native modules under their own names. */
export interface NativeEvents {
  addListener<Payload = unknown>(event: string, listener: (payload: Payload) => void): Subscription;
  emit(event: string, payload?: unknown): void;
}
/** The module of that name, or null where the host has none. */
export type NativeModuleLookup = <Module extends object>(name: string) => Module | null;
/** The view of that name, or null where the host has none. The same name always gives the same component. */
export type NativeViewLookup = <Props>(name: string) => ComponentType<Props> | null;
/** Calls a named command of a mounted native view; a view that lacks it ignores the call. */
export type ViewCommandDispatch = (view: unknown, command: string, args?: readonly unknown[]) => void;
/** Whether the views of that name know a command. */
export type ViewCommandQuestion = (name: string, view: unknown, command: string) => boolean;
/** The number by which native code knows a mounted view, for a view or for the target of its layout event. */
export type ViewNumber = (view: unknown) => number | undefined;
