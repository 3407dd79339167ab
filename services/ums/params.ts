import type { Param } from './accounts';
import { isRecord } from './operation';

/** The named parameters of a message; entries of another form are dropped. */
export const paramsOf = (value: unknown): Param[] =>
  (Array.isArray(value) ? value : [])
    .filter(isRecord)
    .filter(({ paramName }) => typeof paramName === 'string')
    .map(({ paramName, paramValue }) => ({
      paramName: paramName as string,
      paramValue: paramValue === undefined || paramValue === null ? undefined : String(paramValue),
    }));
