import { refusalOf, wasDoneBefore } from '@/data';

export type Outcome = 'done' | 'ended' | 'failed';

/** What it means that the server has refused a step of the Start challenge. */
export function outcomeOf(failure: unknown): Outcome {
  if (refusalOf(failure) === 400) return 'ended';
  return wasDoneBefore(failure) ? 'done' : 'failed';
}
