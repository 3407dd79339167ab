/** A page with moving parts may never be idle. */
const LIMIT_MS = 1000;

/** Acts as soon as there's nothing else to do. The answer takes that back. */
export function whenIdle(act: () => void): () => void {
  // Not every browser says when it's idle.
  if (!globalThis.requestIdleCallback) {
    const timer = setTimeout(act, LIMIT_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(act, { timeout: LIMIT_MS });
  return () => cancelIdleCallback(request);
}
