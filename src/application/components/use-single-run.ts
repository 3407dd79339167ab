import { useRef, useState } from 'react';

/** For what a press starts: another press counts for nothing until it's done. */
export function useSingleRun() {
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false);
  const run = async (action: () => Promise<void>): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    try {
      await action();
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  };
  return { isRunning, run };
}
