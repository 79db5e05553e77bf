import { AppLogger } from '@/core/logger';
import { isInPool } from './isInPool';
import { alone, openSpinRounds, type OpenSpinRound } from './openSpinRounds';
import { useEndSpinRound } from './useEndSpinRound';

/** A transaction that has not gone through by then never will. */
const SETTLED_AFTER_MS = 3 * 60_000;

/** Several pages may ask at once, and all want to know. */
let recovering: Promise<boolean> | undefined;

/**
 * Ends the rounds that were cut short, by an outage or with the app. A card that has reached the pool gets
 * its spin; one that has stayed is the fan's again. What can't be told or done yet waits for the next time.
 */
export function useRecoverSpinRounds() {
  const { spin, abort } = useEndSpinRound();

  /** Whether the round now waits for its card to be picked. */
  async function recover({ spinId }: OpenSpinRound): Promise<boolean> {
    // A round that was running until now has ended by itself.
    const round = (await openSpinRounds.own()).find((one) => one.spinId === spinId);
    if (!round) return false;
    if (await isInPool(round.tokenId)) {
      await spin(spinId);
      return true;
    }
    if (Date.now() - round.sentAt > SETTLED_AFTER_MS) await abort(spinId);
    return false;
  }

  const recoverAll = async (): Promise<boolean> => {
    let hasSpun = false;
    for (const round of await openSpinRounds.own()) {
      try {
        if (await alone(() => recover(round))) hasSpun = true;
      } catch (failure) {
        AppLogger.error('A spin is still to be ended', failure);
      }
    }
    return hasSpun;
  };

  return {
    /** Never rejects. Tells whether a card waits to be picked that didn't before. */
    recoverSpinRounds: (): Promise<boolean> =>
      (recovering ??= recoverAll().finally(() => (recovering = undefined))),
  };
}
