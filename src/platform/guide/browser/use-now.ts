import { useEffect, useState } from 'react';

/**
 * The present moment. It's looked up again with each full minute (or `refreshMs`) of the clock, since that's when
 * programmes change, and when the viewer comes back: timers stand still while a device sleeps.
 */
export function useNow(refreshMs = 60_000): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(look, refreshMs - (Date.now() % refreshMs));
    };
    const look = () => {
      setNow(Date.now());
      wait();
    };
    wait();
    document.addEventListener('visibilitychange', look);
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', look);
    };
  }, [refreshMs]);
  return now;
}
