import { isAxiosError } from 'axios';
import { HostedServiceError, NoAnswerError } from '@/platform/hosted/hostedService';

/** No answer, or a broken server: it says nothing about who the user is or what the server has done. */
export function isOutage(failure: unknown): boolean {
  if (!isAxiosError(failure)) {
    return failure instanceof HostedServiceError
      ? failure.status >= 500
      : failure instanceof NoAnswerError;
  }
  const { response, cause } = failure;
  // An expired token is no refusal when nobody was there to renew it.
  return !response || response.status >= 500 || isOutage(cause);
}
