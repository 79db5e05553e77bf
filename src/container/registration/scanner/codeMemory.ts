/** How long a code has to be out of sight before it counts again. */
export const OUT_OF_SIGHT_MS = 2000;

/**
 * Tells codes that have been dealt with from new ones: a card usually stays before the camera for a while,
 * and a phone reports it several times a second.
 */
export function createCodeMemory(now = () => performance.now()) {
  const lastSeen = new Map<string, number>();
  return {
    /** Whether the code in sight is still to be dealt with. It has to hear of every report. */
    isNew(text: string): boolean {
      const seenAt = lastSeen.get(text);
      if (seenAt === undefined) return true;
      if (now() - seenAt >= OUT_OF_SIGHT_MS) return lastSeen.delete(text);
      lastSeen.set(text, now());
      return false;
    },
    remember: (text: string) => void lastSeen.set(text, now()),
    /** What is in sight counts again at once. */
    forgetAll: () => lastSeen.clear(),
    /** While the camera was off, nobody could tell what was in sight. */
    countAnew: () => [...lastSeen.keys()].forEach((text) => lastSeen.set(text, now())),
  };
}
