import { isAxiosError } from 'axios';
import { shouldRetry } from './queryClient';

const MAY_PASS = [401, 408, 429];

/** Of the server's answer, 0 without one. */
export const statusOf = (failure: unknown) =>
  isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;

/** Whether the server has said no for good, so that asking again is of no use. */
export function isRefusedForGood(failure: unknown): boolean {
  const status = statusOf(failure);
  return status >= 400 && status < 500 && !MAY_PASS.includes(status) && !shouldRetry(0, failure);
}

/** Whether it had been done before: a request is repeated when its answer got lost, and then refused. */
export const wasDoneBefore = (failure: unknown): boolean =>
  statusOf(failure) === 409 && isRefusedForGood(failure);
