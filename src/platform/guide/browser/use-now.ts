import { useEffect, useState } from 'react';

/** The present moment, looked up again after so many milliseconds. */
export function useNow(refreshMs = 60_000): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), refreshMs);
    return () => clearInterval(timer);
  }, [refreshMs]);
  return now;
}
