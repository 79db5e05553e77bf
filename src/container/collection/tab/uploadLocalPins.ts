import { AppLogger } from '@/core/logger';
import { isRefusedForGood } from '@/data';

/**
 * Hands the pins that an older version kept on the device to the server. True when none is left to hand
 * over; otherwise the next start tries again.
 */
export async function uploadLocalPins(
  pins: readonly { collectionId: string | number }[],
  pin: (collectionId: string) => Promise<unknown>,
): Promise<boolean> {
  const uploads = await Promise.allSettled(
    pins.map(({ collectionId }) => pin(String(collectionId))),
  );
  const failures = uploads.flatMap((one) => (one.status === 'rejected' ? [one.reason] : []));
  if (failures.length > 0) AppLogger.error('failed with migrating pined vossels', ...failures);
  return failures.every(isRefusedForGood);
}
