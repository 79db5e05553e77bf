import { isAxiosError } from 'axios';
import { isOutage } from '@/core/api';
import { shouldRetry } from './queryClient';

/** Of the answer, whoever gave it; 0 without one. */
export const statusOf = (failure: unknown) =>
  isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;

/** Whether the server itself has said no for good, so that asking again is of no use. */
export const isRefusedForGood = (failure: unknown): boolean =>
  // A session that is over may be renewed.
  ![0, 401].includes(statusOf(failure)) && !isOutage(failure) && !shouldRetry(0, failure);

const TOO_MANY_REQUESTS = 429;

/**
 * The status with which the server itself has refused for good, otherwise 0. Only "too many requests" means
 * the same whoever says it.
 */
export function refusalOf(failure: unknown): number {
  const status = statusOf(failure);
  return status === TOO_MANY_REQUESTS || isRefusedForGood(failure) ? status : 0;
}

/** Whether the server knows no such record, or none any more. */
export const isMissing = (failure: unknown): boolean => refusalOf(failure) === 404;

/** Whether it had been done before: a request is repeated when its answer got lost, and then refused. */
export const wasDoneBefore = (failure: unknown): boolean => refusalOf(failure) === 409;
