import { readRecords } from './reply-message';
import type { UmsFailure } from './types';

export const SESSION_EXPIRED_ERROR_CODES = ['eV2124', 'eV2139', '111111111'];

/** The value under `key`, wherever in the reply it stands. */
export function findNestedKey(value: unknown, key: string): unknown {
  if (typeof value !== 'object' || value === null) return null;
  if (Object.hasOwn(value, key)) return (value as Record<string, unknown>)[key];
  for (const member of Object.values(value)) {
    const found = findNestedKey(member, key);
    if (found) return found;
  }
  return null;
}

const findFailures = (reply: unknown): UmsFailure[] => readRecords(findNestedKey(reply, 'failureMessage'));

export const hasSessionExpiredFailure = (reply: unknown): boolean =>
  findFailures(reply).some((failure) => SESSION_EXPIRED_ERROR_CODES.includes(failure.errorCode as string));

export const extractFailureMessage = (reply: unknown): UmsFailure | null => findFailures(reply)[0] ?? null;
