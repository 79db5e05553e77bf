import { isAxiosError } from 'axios';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { serverCodeOf } from '@/data';

const LOGIN_NEEDED = 401;
const TOO_MANY_REQUESTS = 429;

/** Whether the server has said no for good, so that asking again is of no use. */
function isRefusedForGood(failure: unknown): boolean {
  if (!isAxiosError(failure) || !failure.response) return false;
  const { status } = failure.response;
  const isLocked = serverCodeOf(failure) === TavioErrorDetailDtoCode.CONCURRENT_REQUEST_LOCKED;
  return status < 500 && status !== LOGIN_NEEDED && status !== TOO_MANY_REQUESTS && !isLocked;
}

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
  if (failures.length > 0) console.error('failed with migrating pined vossels', ...failures);
  return failures.every(isRefusedForGood);
}
