import { type NativeModules, requireNativeModule } from '../../platform/native';
import { platformErrorFrom } from './platform-errors';

type Operation = (...details: unknown[]) => unknown;

/**
 * One object for a native service: each operation calls the module's own of the same name. Whoever calls an operation
 * of the second list gets failures as platform errors; the others pass them on as they came.
 */
export const facade = <
  Name extends keyof NativeModules,
  Plain extends keyof NativeModules[Name],
  Converted extends keyof NativeModules[Name] = never,
>(
  name: Name,
  operations: readonly Plain[],
  converted: readonly Converted[] = [],
) => {
  const call =
    (operation: Plain | Converted) =>
    async (...details: unknown[]) =>
      (requireNativeModule(name)[operation] as Operation)(...details);
  const convertingCall =
    (operation: Converted) =>
    (...details: unknown[]) =>
      call(operation)(...details).catch(platformErrorFrom);
  return Object.fromEntries([
    ...operations.map((operation) => [operation, call(operation)]),
    ...converted.map((operation) => [operation, convertingCall(operation)]),
  ]) as Pick<Required<NativeModules[Name]>, Plain | Converted>;
};
