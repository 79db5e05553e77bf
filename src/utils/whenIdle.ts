/** Some browsers call a page busy for half a minute after its last change. */
const LATEST = { timeout: 2000 };

/** Runs the work once the script thread has nothing more urgent to do. */
export function whenIdle(work: () => void): void {
  // Not every browser has idle callbacks.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, LATEST);
  else setTimeout(work);
}
