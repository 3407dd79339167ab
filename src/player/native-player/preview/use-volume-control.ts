/*
 * Ties a component's mute state to one shared value in SessionStorage.
 */
import { useCallback, useEffect, useState } from 'react';
import { SessionStorage } from './session-storage';

const KEY = 'isMuted';

/** All previews are muted together, and begin that way. */
export function useVolumeControl() {
  const [isMuted, setIsMuted] = useState(() => (SessionStorage.getItem(KEY) ?? true) as boolean | undefined);
  useEffect(() => SessionStorage.addListener(KEY, ({ value }) => setIsMuted(value as boolean | undefined)), []);
  // State isn't set here; setItem notifies the listener above, as it does those of the other
  // cards.
  const toggleMute = useCallback(() => SessionStorage.setItem(KEY, !isMuted), [isMuted]);
  return { isMuted, toggleMute };
}
