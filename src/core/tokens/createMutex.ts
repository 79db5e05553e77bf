export interface Mutex {
  /** Waits until the lock is the caller's. */
  lock(): Promise<void>;
  /** Hands the lock to the caller that has waited longest. */
  unlock(): void;
}

export function createMutex(): Mutex {
  const waiting: (() => void)[] = [];
  let isHeld = false;
  return {
    async lock() {
      if (isHeld) await new Promise<void>((handOver) => waiting.push(handOver));
      isHeld = true;
    },
    unlock() {
      const handOver = waiting.shift();
      // The lock stays held on its way to the next caller, so that nobody can take it in between.
      if (handOver) handOver();
      else isHeld = false;
    },
  };
}
