import type { NativeModules } from './contract';
import { nativeModule } from './lookup';

export { BrowserRoot } from './BrowserRoot';
export type * from './contract';
export type * from './lists/types';
export { LIST_CELL } from './lists/types';
export { dispatchViewCommand, moduleEvents, nativeModule, nativeView, viewNumber } from './lookup';
export { pageComponent, registerPageComponent } from './page-components';
export { registerNativeModule, registerNativeView } from './registry';
export type * from './types';

/** For modules without which the caller can't work. */
export const requireNativeModule = <Name extends keyof NativeModules>(name: Name): NativeModules[Name] => {
  const module = nativeModule(name);
  if (!module) throw new Error(`The native module "${name}" is missing`);
  return module;
};
