import type { ComponentType } from 'react';

type ModuleFactory = () => object;
type View = ComponentType<Record<string, unknown>>;

const factories = new Map<string, ModuleFactory>();
const modules = new Map<string, object>();
const views = new Map<string, View>();

/** Offers a module under the name that the host gives it; it is made when somebody first asks for it. */
export const registerNativeModule = (name: string, create: ModuleFactory) => {
  factories.set(name, create);
  modules.delete(name);
};
export const registeredModule = (name: string): object | null => {
  const known = modules.get(name);
  if (known) return known;
  const made = factories.get(name)?.();
  if (made) modules.set(name, made);
  return made ?? null;
};

/** Offers a view under the name that the host gives it. */
export const registerNativeView = <Props>(name: string, view: ComponentType<Props>) => {
  views.set(name, view as unknown as View);
};
export const registeredView = (name: string): View | null => views.get(name) ?? null;
