import { isAxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { ENCRYPTED_HEADERS } from './constant/CONSTANTS';

const REPORT_PATH = '/bff/v3/client-error-track';

export type ClientErrorType =
  | 'TOKEN_REFRESH_FAIL_EXPIRED_REFRESH_TOKEN'
  | 'TOKEN_REFRESH_POST_FAIL'
  | 'CHECK_FAILED'
  | 'SIGN_IN_FAILED'
  | 'SIGN_UP_FAILED'
  | 'GET_PROFILE_FAILED_FROM_LOCAL_ACCESS_TOKEN'
  | 'POST_LOGIN_BY_PRIVY_FAILED'
  | 'SET_ANALYTICS_IDENTITY_FAILED'
  | 'SYNCHRONIZE_USER_PROFILE_FAILED';

/** A failure that the app reports to its server. */
export interface ClientErrorTrack {
  type: ClientErrorType;
  /** Names the refused request in the server's own records. */
  tid?: string;
  errCode?: string;
  errStatus?: number;
  errMessage?: string;
  errName?: string;
  err?: string;
}

function describe(failure: unknown): Omit<ClientErrorTrack, 'type' | 'tid'> {
  if (!(failure instanceof Error))
    return { err: typeof failure === 'string' ? failure : 'unknown' };
  const named = { errMessage: failure.message, errName: failure.name };
  if (!isAxiosError<{ error?: { code?: string } }>(failure)) return named;
  const { response } = failure;
  return { errCode: response?.data?.error?.code, errStatus: response?.status, ...named };
}

export const isClientErrorTrack = (request: AxiosRequestConfig): boolean =>
  request.url === REPORT_PATH;

/** Sends the report on its way. Nobody waits for it, and nobody learns when it fails. */
export function postClientErrorTrack(
  client: AxiosInstance,
  fields: Pick<ClientErrorTrack, 'type' | 'tid'>,
  failure: unknown,
): void {
  const report: ClientErrorTrack = { ...fields, ...describe(failure) };
  client.post(REPORT_PATH, report, { headers: ENCRYPTED_HEADERS }).catch(() => undefined);
}
