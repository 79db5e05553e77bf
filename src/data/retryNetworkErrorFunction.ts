import { AxiosError, isAxiosError } from 'axios';
import type { TavioErrorDetailDto } from '@/constants/serverErrors';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger } from '@/core/logger';
import { handleErrorResponse } from './handleErrorResponse';
import { MAX_RETRIES } from './queryClient';

/** True: try again, whatever the count. False: stop. Nothing: the handler does not know the error. */
type ServerErrorHandler = (error: TavioErrorDetailDto, retryCount: number) => boolean | void;

const CONNECTION_FAILURES: (string | undefined)[] = [
  AxiosError.ECONNABORTED,
  AxiosError.ETIMEDOUT,
  AxiosError.ERR_NETWORK,
];

const mayPass = ({ response, code }: AxiosError): boolean =>
  response ? response.status >= 500 : CONNECTION_FAILURES.includes(code);

/** The failure itself holds the whole request, the bearer token and the body included. */
function withoutRequest(failure: unknown): Error {
  if (isAxiosError(failure)) {
    const { name, code, status, config } = failure;
    const report = new Error([code, status, config?.url?.split('?')[0]].filter(Boolean).join(' '));
    report.name = name;
    return report;
  }
  return failure instanceof Error ? failure : new Error(String(failure));
}

/** A retry rule in which the handler decides about the requests that the server refused. */
export const retryNetworkErrorFunction =
  (handler: ServerErrorHandler) =>
  (retryCount: number, failure: unknown): boolean =>
    handleErrorResponse(failure, (httpFailure, error) => {
      if (!error) {
        if (httpFailure && mayPass(httpFailure)) return retryCount < MAX_RETRIES;
        const report = withoutRequest(failure);
        AppLogger.warn('unexpected http failure', report);
        crashlytics().recordError(report, 'HandleNetwork');
        return false;
      }

      const decision = handler(error, retryCount);
      if (typeof decision === 'boolean') return decision;
      const message = `unhandled tavio error dto "${error.code}" founded at ${httpFailure?.config?.url}`;
      AppLogger.warn(message);
      crashlytics().recordError(new Error(message), 'UnhandledTavioErrorDto');
      return false;
    });
