import { type NativeModules, registerNativeModule } from '../src/platform/native';

/** Offers a native module that has no more than a test needs. */
export const offerModule = <Name extends keyof NativeModules>(name: Name, operations: Partial<NativeModules[Name]>) =>
  registerNativeModule(name, () => operations as NativeModules[Name]);
