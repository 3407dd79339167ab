import { createError, type NativeRejection, type PlatformErrorRecord } from '../../platform/player';

export const transformBridgePlatformError = (record: PlatformErrorRecord) =>
  createError(
    record.errorCode,
    record.errorDescription,
    record.contextDescription,
    record.httpStatusCode,
    record.internalError,
  );

/** JSON leaves out what errors say, since their own members can't be listed. */
export const failureText = (failure: unknown): string =>
  JSON.stringify(failure instanceof Error ? { ...failure, name: failure.name, message: failure.message } : failure) ??
  String(failure);

/** Raises what the native side said about a refused call. */
export const platformErrorFrom = (rejection: unknown): never => {
  const { userInfo } = (rejection ?? {}) as NativeRejection;
  if (userInfo) throw transformBridgePlatformError(userInfo);
  throw createError(0, 'Unrecognized Bridge Exception', failureText(rejection));
};
