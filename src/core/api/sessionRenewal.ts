import { isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { tokenContainer } from '../tokens';
import { ENCRYPTED_HEADERS } from './constant/CONSTANTS';

/** Thrown when the answer to a renewal brings no tokens. */
export const NO_CREDENTIALS = 'RECEIVED_CREDENTIALS_IS_UNDEFINED';

const REFRESH_PATH = '/bff/v3/users/refresh-access-token';

export interface Credentials {
  accessToken: string;
  refreshToken: string;
}

/**
 * What follows each access token that has expired. Requests that are refused together share one
 * exchange, since the server takes a refresh token only once; so do those that are refused later.
 */
const renewals = new Map<string, Promise<string | undefined>>();

export const isRefreshCall = (request: InternalAxiosRequestConfig | undefined): boolean =>
  Boolean(request?.url?.includes('refresh-access-token'));

/** The access token that a request was sent with. It tells whose request it is. */
export const bearerOf = (request: InternalAxiosRequestConfig): string =>
  String(request.headers.get('Authorization') ?? '').replace('Bearer ', '');

async function exchange(client: AxiosInstance, refreshToken: string): Promise<Credentials> {
  const ask = () =>
    client.post<{ credentials?: Credentials }>(
      REFRESH_PATH,
      { refreshToken },
      { headers: ENCRYPTED_HEADERS, timeout: TIME_LIMIT.reading },
    );
  const { data } = await ask().catch((failure: unknown) => {
    // The server may have spent the token on an answer that got lost. Asked again, it says so, and the
    // login service takes over.
    if (isAxiosError(failure) && !failure.response) return ask();
    throw failure;
  });
  if (!data?.credentials) throw NO_CREDENTIALS;
  return data.credentials;
}

async function renew(client: AxiosInstance, expired: string): Promise<string | undefined> {
  const refreshToken = await tokenContainer.loadRefreshToken().catch(() => null);
  // Read last: whoever signs in meanwhile changes it after their refresh token.
  const isSameSession = (await tokenContainer.getToken()) === expired;
  if (!expired || !refreshToken || !isSameSession) return undefined;
  const credentials = await exchange(client, refreshToken);
  const isSaved = await tokenContainer.replaceTokens(refreshToken, credentials);
  return isSaved ? credentials.accessToken : undefined;
}

/** The access token that follows the expired one, or nothing when its session has ended. */
export async function renewAccessToken(
  client: AxiosInstance,
  expired: string,
): Promise<string | undefined> {
  const renewal = renewals.get(expired) ?? renew(client, expired);
  renewals.set(expired, renewal);
  try {
    const accessToken = await renewal;
    if (!accessToken) renewals.delete(expired);
    return accessToken;
  } catch (failure) {
    // The next request tries again.
    renewals.delete(expired);
    throw failure;
  }
}
