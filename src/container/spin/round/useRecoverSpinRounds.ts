import { AppLogger } from '@/core/logger';
import { onSignOut } from '@/core/session';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { isInPool } from './isInPool';
import { alone, openSpinRounds, type OpenSpinRound } from './openSpinRounds';
import { useEndSpinRound } from './useEndSpinRound';

/** A transaction that has not gone through by then never will. */
const SETTLED_AFTER_MS = 3 * 60_000;

/** Several pages may ask at once. */
let recovering: Promise<void> | undefined;
/** A card waits to be picked that the fan may not know of. */
let isPickNew = false;
onSignOut(() => (isPickNew = false));

/**
 * Ends the rounds that were cut short, by an outage or with the app. A card that has reached the pool gets
 * its spin; one that has stayed is the fan's again. What can't be told or done yet waits for the next time.
 */
export function useRecoverSpinRounds() {
  const { spin, abort } = useEndSpinRound();

  async function recover({ spinId }: OpenSpinRound): Promise<void> {
    // A round that was running until now has ended by itself.
    const round = (await openSpinRounds.own()).find((one) => one.spinId === spinId);
    if (!round) return;
    if (await isInPool(round.tokenId)) {
      await spin(spinId);
      isPickNew = true;
      void getQueryClient().invalidateQueries({ queryKey: QUERY_KEYS.spin.all });
    } else if (Date.now() - round.sentAt > SETTLED_AFTER_MS) await abort(spinId);
  }

  async function recoverAll(): Promise<void> {
    for (const round of await openSpinRounds.own()) {
      try {
        await alone(() => recover(round));
      } catch (failure) {
        AppLogger.error('A spin is still to be ended', failure);
      }
    }
  }

  return {
    /** Never rejects. */
    recoverSpinRounds: (): Promise<void> =>
      (recovering ??= recoverAll()
        .catch((failure: unknown) => AppLogger.error('Open spins could not be read', failure))
        .finally(() => (recovering = undefined))),

    /** Whether there is a pick to lead the fan to, whichever page has recovered it. True only once. */
    takeNewPick: (): boolean => {
      const wasNew = isPickNew;
      isPickNew = false;
      return wasNew;
    },
  };
}
