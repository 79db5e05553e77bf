import { isAxiosError } from 'axios';
import { HostedServiceError } from '@/platform/hosted/hostedService';

/** No answer, or a broken server: it says nothing about who the user is. */
export function isOutage(failure: unknown): boolean {
  if (!(failure instanceof Error)) return false;
  if (isAxiosError(failure)) return !failure.response || failure.response.status >= 500;
  if (failure instanceof HostedServiceError) return failure.status >= 500;
  // What `fetch` throws without a connection.
  return failure instanceof TypeError;
}
