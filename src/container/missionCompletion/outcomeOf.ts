import { isAxiosError } from 'axios';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { serverCodeOf } from '@/data';

export type Outcome = 'done' | 'ended' | 'failed';

/** What it means that the server has refused a step of the Start challenge. */
export function outcomeOf(failure: unknown): Outcome {
  const status = isAxiosError(failure) ? failure.response?.status : undefined;
  if (status === 400) return 'ended';
  const isLocked = serverCodeOf(failure) === TavioErrorDetailDtoCode.CONCURRENT_REQUEST_LOCKED;
  // A step is repeated when its answer got lost, and then refused if the first one had counted.
  return status === 409 && !isLocked ? 'done' : 'failed';
}
