import { isRefusedForGood, statusOf, wasDoneBefore } from '@/data';

export type Outcome = 'done' | 'ended' | 'failed';

/** What it means that the server has refused a step of the Start challenge. */
export function outcomeOf(failure: unknown): Outcome {
  if (statusOf(failure) === 400 && isRefusedForGood(failure)) return 'ended';
  return wasDoneBefore(failure) ? 'done' : 'failed';
}
