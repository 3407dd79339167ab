import { requireNativeModule } from '../../platform/native';
import { platformErrorFrom } from './platform-errors';

type Operation = (...args: never[]) => Promise<unknown>;

/**
 * One object for a native service: each operation calls the module's own of the same name. Whoever calls an operation
 * of the second list gets failures as platform errors; the others pass them on as they came.
 */
export const facade = <Module extends { [Name in keyof Module]: Operation }>(
  moduleName: string,
  operations: readonly (keyof Module)[],
  converted: readonly (keyof Module)[] = [],
): Module => {
  const call = (operation: keyof Module) =>
    (async (...args: never[]) => requireNativeModule<Module>(moduleName)[operation](...args)) as Module[keyof Module];
  const convertingCall = (operation: keyof Module) =>
    ((...args: never[]) => call(operation)(...args).catch(platformErrorFrom)) as Module[keyof Module];
  return Object.fromEntries([
    ...operations.map((operation) => [operation, call(operation)]),
    ...converted.map((operation) => [operation, convertingCall(operation)]),
  ]) as Module;
};
