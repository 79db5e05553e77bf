import { isAxiosError, type AxiosError } from 'axios';
import { isTavioErrorDetailDto, type TavioErrorDetailDto } from '@/constants/serverErrors';

/**
 * Sorts a failure for the callback, whose result it gives back. The callback gets the failure when it
 * comes from the HTTP client, and with it the server's error object when the server refused the
 * request; what a broken server says (status 500 and above) doesn't count.
 */
export function handleErrorResponse<Result>(
  failure: unknown,
  callback: (failure?: AxiosError, error?: TavioErrorDetailDto) => Result,
): Result {
  if (!isAxiosError<{ error?: unknown } | undefined>(failure)) return callback();
  const { response } = failure;
  const error = response?.data?.error;
  return response && response.status < 500 && isTavioErrorDetailDto(error)
    ? callback(failure, error)
    : callback(failure);
}

/** Why the server refused a request, where it says so. */
export const serverCodeOf = (failure: unknown) =>
  handleErrorResponse(failure, (_, error) => error?.code);
