import { useCallback, useEffect, useState } from 'react';
import { volume } from '../../platform/volume';

const setPercent = (percent: number) => volume.set(percent / 100).catch(() => undefined);

/** The volume of the device in percent, for as long as the player is open: afterwards it's what it was before. */
export function useVolumeControl() {
  const [volumeValue, setVolumeValue] = useState<number | null>(null);

  useEffect(() => {
    let before: number | undefined;
    const remember = (level: number) => {
      if (Number.isFinite(level)) before = Math.round(level * 100);
    };
    volume
      .get()
      .then(remember, () => undefined)
      .then(() => setVolumeValue((current) => current ?? before ?? 0));
    return () => {
      if (before !== undefined) void setPercent(before);
    };
  }, []);

  const updateVolume = useCallback((percent: number) => {
    setVolumeValue(percent);
    void setPercent(percent);
  }, []);
  return { volumeValue, updateVolume };
}
