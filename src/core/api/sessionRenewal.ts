import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { tokenContainer } from '../tokens';
import { ENCRYPTED_HEADERS } from './constant/CONSTANTS';

const REFRESH_PATH = '/bff/v3/users/refresh-access-token';

export interface Credentials {
  accessToken: string;
  refreshToken: string;
}

/** The refresh token that the server was asked about last. */
let exchanged: string | undefined;
let running: Promise<string | undefined> | undefined;
/** What the last renewal replaced, for requests whose refusal arrives after it. */
let latest: { expired: string; accessToken: string } | undefined;

export const isRefreshCall = (request: AxiosRequestConfig | undefined): boolean =>
  Boolean(request?.url?.includes('refresh-access-token'));

/** False once the user has signed out or somebody else has signed in. */
export const isExchangedTokenStored = async (): Promise<boolean> =>
  (await tokenContainer.loadRefreshToken()) === exchanged;

async function exchange(client: AxiosInstance, refreshToken: string) {
  exchanged = refreshToken;
  const { data } = await client.post<{ credentials?: Credentials }>(
    REFRESH_PATH,
    { refreshToken },
    { headers: ENCRYPTED_HEADERS },
  );
  if (!data?.credentials) throw 'RECEIVED_CREDENTIALS_IS_UNDEFINED';
  const isSaved = await tokenContainer.replaceTokens(refreshToken, data.credentials);
  return isSaved ? data.credentials.accessToken : undefined;
}

/**
 * The access token that follows the expired one, or nothing when the session has ended meanwhile.
 * Requests that are refused together share one exchange: the server takes a refresh token only once.
 */
export async function renewAccessToken(
  client: AxiosInstance,
  refreshToken: string,
  expired: string,
): Promise<string | undefined> {
  if (expired && latest?.expired === expired) return latest.accessToken;
  running ??= exchange(client, refreshToken)
    .then((accessToken) => {
      latest = accessToken ? { expired, accessToken } : undefined;
      return accessToken;
    })
    .finally(() => {
      running = undefined;
    });
  return running;
}
