import { isAxiosError } from 'axios';
import { isOutage } from '@/core/api';
import { shouldRetry } from './queryClient';

/** Of the server's answer, 0 without one. */
export const statusOf = (failure: unknown) =>
  isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;

/** Whether the server itself has said no for good, so that asking again is of no use. */
export const isRefusedForGood = (failure: unknown): boolean =>
  // A session that is over may be renewed.
  ![0, 401].includes(statusOf(failure)) && !isOutage(failure) && !shouldRetry(0, failure);

/** Whether the server knows no such record, or none any more. */
export const isMissing = (failure: unknown): boolean =>
  statusOf(failure) === 404 && isRefusedForGood(failure);

/** Whether it had been done before: a request is repeated when its answer got lost, and then refused. */
export const wasDoneBefore = (failure: unknown): boolean =>
  statusOf(failure) === 409 && isRefusedForGood(failure);
