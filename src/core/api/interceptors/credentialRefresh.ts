import axios, {
  isAxiosError,
  isCancel,
  type AxiosInstance,
  type InternalAxiosRequestConfig,
} from 'axios';
import { tokenContainer } from '../../tokens';
import { isClientErrorTrack, postClientErrorTrack } from '../clientErrorTrack';
import { isRefreshCall, renewAccessToken } from '../sessionRenewal';

const bearerOf = (request: InternalAxiosRequestConfig) =>
  String(request.headers.get('Authorization') ?? '').replace('Bearer ', '');

/** Goes past the shared client, so that the body, which may be encrypted by now, stays as it is. */
function sendAgain(request: InternalAxiosRequestConfig, accessToken: string) {
  request.headers.set('Authorization', `Bearer ${accessToken}`);
  return axios.request({ ...request, transformRequest: [] });
}

/**
 * Answers a refused request with what the server says once the access token is renewed. When that
 * fails, the caller gets the first refusal.
 */
export const credentialRefreshInterceptor = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isAxiosError(failure) || failure.response?.status !== 401 || !failure.config) throw failure;
  const { config, response } = failure;
  // A report that led to another refresh, whose failure is reported, would never end.
  if (isRefreshCall(config) || isClientErrorTrack(config)) throw failure;
  const refreshToken = await tokenContainer.loadRefreshToken().catch(() => null);
  if (!refreshToken) throw failure;

  try {
    const accessToken = await renewAccessToken(client, refreshToken, bearerOf(config));
    if (accessToken) return await sendAgain(config, accessToken);
  } catch (laterFailure) {
    if (isCancel(laterFailure)) throw laterFailure;
    const isExpired = isAxiosError(laterFailure) && laterFailure.response?.status === 401;
    const type = isExpired ? 'TOKEN_REFRESH_FAIL_EXPIRED_REFRESH_TOKEN' : 'TOKEN_REFRESH_POST_FAIL';
    postClientErrorTrack(client, { type, tid: response.headers.tid }, laterFailure);
  }
  throw failure;
};
