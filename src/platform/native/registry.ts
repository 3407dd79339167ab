import type { ComponentType } from 'react';
import type { NativeModules, NativeViews } from './contract';
import type { NativeViewProps } from './types';

const factories = new Map<string, () => object>();
const modules = new Map<string, object>();
const views = new Map<string, ComponentType<never>>();

/** Offers a module under the name that the host gives it; it is made when somebody first asks for it. */
export const registerNativeModule = <Name extends keyof NativeModules>(
  name: Name,
  create: () => NativeModules[Name],
) => {
  factories.set(name, create);
  modules.delete(name);
};
export const registeredModule = <Name extends keyof NativeModules>(name: Name): NativeModules[Name] | null => {
  const module = modules.get(name) ?? factories.get(name)?.();
  if (module) modules.set(name, module);
  return (module as NativeModules[Name] | undefined) ?? null;
};

/** Offers a view under the name that the host gives it. */
export const registerNativeView = <Name extends keyof NativeViews>(
  name: Name,
  view: ComponentType<NativeViewProps<Name>>,
) => {
  views.set(name, view as ComponentType<never>);
};
export const registeredView = <Name extends keyof NativeViews>(
  name: Name,
): ComponentType<NativeViewProps<Name>> | null =>
  (views.get(name) as ComponentType<NativeViewProps<Name>> | undefined) ?? null;
