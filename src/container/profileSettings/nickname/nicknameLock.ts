import { isAxiosError } from 'axios';
import { getTimeGapFull } from '@/utils/time';

/** When the nickname can be changed again, where that is why the server refused. */
export function unlockTimeOf(failure: unknown): string | undefined {
  if (!isAxiosError<{ unlockedAt?: string } | undefined>(failure)) return undefined;
  const { response } = failure;
  return response?.status === 403 ? response.data?.unlockedAt : undefined;
}

/** Nothing once the time has come, or when it can't be read. */
export function timeUntil(unlockedAt: string | undefined) {
  if (!unlockedAt) return undefined;
  const left = getTimeGapFull(unlockedAt);
  return left.d >= 0 && left.d + left.h + left.m > 0 ? left : undefined;
}
