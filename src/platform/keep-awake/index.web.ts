/** Keeps the screen on until the answer is called. */
export const keepAwake = (): (() => void) => {
  let wanted = true;
  let lock: WakeLockSentinel | undefined;
  // the browser takes the lock back whenever the page is hidden
  const acquire = async () => {
    if (document.hidden || !navigator.wakeLock) return;
    try {
      const given = await navigator.wakeLock.request('screen');
      if (wanted) lock = given;
      else await given.release();
    } catch {
      // refused, for example on a low battery: the screen goes dark as usual
    }
  };
  document.addEventListener('visibilitychange', acquire);
  void acquire();
  return () => {
    wanted = false;
    document.removeEventListener('visibilitychange', acquire);
    void lock?.release();
  };
};
