/** Runs the work once the script thread has nothing more urgent to do. */
export function whenIdle(work: () => void): void {
  // Not every browser has idle callbacks.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work);
  else setTimeout(work);
}
