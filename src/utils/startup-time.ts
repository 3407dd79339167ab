import { nativeModule } from '../platform/native';

/** A time from a native module, which may arrive as a number or as its text. */
export const parseMillisecondsFromBridge = (value: unknown): number | undefined => {
  const milliseconds = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof milliseconds === 'number' && Number.isFinite(milliseconds) && milliseconds >= 0
    ? milliseconds
    : undefined;
};

/** The time to the splash, where the native splash has noted it. */
export const getCachedTimeToSplashMs = (): number | undefined =>
  parseMillisecondsFromBridge(nativeModule('StartupTimeModule')?.getConstants?.().timeToSplashMs);
