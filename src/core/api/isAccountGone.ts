import { isAxiosError } from 'axios';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';

const GONE: unknown[] = [
  TavioErrorDetailDtoCode.USER_NOT_FOUND,
  TavioErrorDetailDtoCode.USER_DELETED,
];

/**
 * Whether the server has said, on the way of renewing the session, that there is no such account. That
 * the session is over would prove nothing.
 */
export function isAccountGone(failure: unknown): boolean {
  if (!isAxiosError<{ error?: { code?: unknown } } | undefined>(failure)) return false;
  return GONE.includes(failure.response?.data?.error?.code) || isAccountGone(failure.cause);
}
