import { useState } from 'react';
import { device } from '../device';
import { isMove, useRemoteEvents } from './use-remote-events';

function useHasMoved(isInFront = true): boolean {
  const [hasMoved, setHasMoved] = useState(false);
  useRemoteEvents((event) => {
    if (isInFront && isMove(event)) setHasMoved(true);
  });
  return hasMoved;
}

/**
 * Whether the viewer has pressed an arrow key on a page, or pointed at what waits for that: what stands around its
 * content, such as a menu or the way back, leaves the focus to the content until then.
 */
export const useHasMovedFocus = device.isTV ? useHasMoved : (_isInFront?: boolean) => true;
