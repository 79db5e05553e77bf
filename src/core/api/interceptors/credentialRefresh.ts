import axios, {
  isAxiosError,
  isCancel,
  type AxiosInstance,
  type InternalAxiosRequestConfig,
} from 'axios';
import { isClientErrorTrack, postClientErrorTrack } from '../clientErrorTrack';
import { bearerOf, isRefreshCall, renewAccessToken } from '../sessionRenewal';

/** Goes past the shared client, so that the body, which may be encrypted by now, stays as it is. */
function sendAgain(request: InternalAxiosRequestConfig, accessToken: string) {
  request.headers.set('Authorization', `Bearer ${accessToken}`);
  return axios.request({ ...request, transformRequest: [] });
}

/**
 * Answers a refused request with what the server says once the access token is renewed. When that
 * fails, the caller gets the first refusal, with the reason as its cause.
 */
export const credentialRefreshInterceptor = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isAxiosError(failure) || failure.response?.status !== 401 || !failure.config) throw failure;
  const { config, response } = failure;
  // A report that led to another refresh, whose failure is reported, would never end.
  if (isRefreshCall(config) || isClientErrorTrack(config)) throw failure;

  const report = (laterFailure: unknown) => {
    const isExpired = isAxiosError(laterFailure) && laterFailure.response?.status === 401;
    const type = isExpired ? 'TOKEN_REFRESH_FAIL_EXPIRED_REFRESH_TOKEN' : 'TOKEN_REFRESH_POST_FAIL';
    postClientErrorTrack(client, { type, tid: response.headers.tid }, laterFailure);
  };
  const accessToken = await renewAccessToken(client, bearerOf(config)).catch((reason: unknown) => {
    report(reason);
    throw Object.assign(failure, { cause: reason });
  });
  if (!accessToken) throw failure;
  return sendAgain(config, accessToken).catch((laterFailure: unknown) => {
    if (!isCancel(laterFailure)) report(laterFailure);
    throw laterFailure;
  });
};
