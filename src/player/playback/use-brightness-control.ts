import { useCallback, useEffect, useRef, useState } from 'react';
import { brightness } from '../../platform/brightness';
import { device } from '../../platform/device';

/** Shown where the screen doesn't tell its brightness. */
const UNKNOWN_LEVEL = 50;
/** From this level of Android on, a window can give its brightness back to the system. */
const RELEASE_API_LEVEL = 34;

const readLevel = async (): Promise<{ level: number; wasRead: boolean }> => {
  try {
    const level = Math.round(((await brightness.get()) ?? 0) * 100);
    if (Number.isFinite(level)) return { level, wasRead: true };
  } catch {
    // as if it had told nothing
  }
  return { level: UNKNOWN_LEVEL, wasRead: false };
};

const write = (fraction: number) => {
  brightness.set(fraction).catch(() => undefined);
};

/** The brightness of the window from 0 to 100, null until it has been read. */
export function useBrightnessControl() {
  const [brightnessValue, setBrightnessValue] = useState<number | null>(null);
  const atStart = useRef<number>(undefined);
  useEffect(() => {
    let wanted = true;
    void readLevel().then(({ level, wasRead }) => {
      if (!wanted) return;
      if (wasRead) atStart.current = level;
      setBrightnessValue(level);
    });
    return () => {
      wanted = false;
    };
  }, []);

  const updateBrightness = useCallback((level: number) => {
    setBrightnessValue(level);
    write(level / 100);
  }, []);
  /** A brightness that couldn't be read can't be restored either. */
  const restoreBrightness = useCallback(() => {
    if (atStart.current === undefined) return;
    write(device.system === 'android' && device.apiLevel >= RELEASE_API_LEVEL ? -1 : atStart.current / 100);
  }, []);
  return { brightnessValue, updateBrightness, restoreBrightness };
}
