import { isAxiosError, type AxiosError } from 'axios';
import { isTavioErrorDetailDto } from '@/constants/serverErrors';
import { HostedServiceError, isUnavailable, NoAnswerError } from '@/platform/hosted/hostedService';
import { isRefreshCall, NO_CREDENTIALS } from './sessionRenewal';

/** An answer that doesn't hold what it has to. */
const isUnreadable = (failure: unknown) =>
  failure instanceof TypeError || failure === NO_CREDENTIALS;

/** The server names its reason. A refresh token that it doesn't take is refused in any case. */
const isRefused = ({ response, config }: AxiosError<{ error?: unknown } | undefined>) =>
  isTavioErrorDetailDto(response?.data?.error) ||
  (response?.status === 400 && isRefreshCall(config));

/**
 * No answer, a busy or broken server, or somebody who has answered in its place: it says nothing about who
 * the user is or what the server has done.
 */
export function isOutage(failure: unknown): boolean {
  if (failure instanceof HostedServiceError) return failure.isOutage;
  if (!isAxiosError<{ error?: unknown } | undefined>(failure)) {
    return failure instanceof NoAnswerError || isUnreadable(failure);
  }
  const { response, cause } = failure;
  if (!response || isUnavailable(response.status)) return true;
  // An expired token is no refusal when nobody was there to renew it.
  return cause ? isOutage(cause) : !isRefused(failure);
}
