import { ENCRYPTED_HEADERS, getHttpClient, LOGIN_PATH, type Credentials } from '@/core/api';
import type { UserBanStatusDto } from '@/domain/user';

const V3 = '/bff/v3/users';
const encrypted = { headers: ENCRYPTED_HEADERS };

export interface LoginAnswer {
  credentials: Credentials;
  user: { needUpdateNicknameBirth: boolean };
}

export interface Registration {
  nickname: string;
  /** "yyyy-MM-dd" */
  birth: string;
  /** The login service's access token. */
  token: string;
}

export const userApi = {
  postLoginByPrivy: (body: { token: string }) =>
    getHttpClient().post<LoginAnswer>(LOGIN_PATH, body, encrypted),
  postRegisterByPrivy: (body: Registration) =>
    getHttpClient().post<{ credentials: Credentials }>(`${V3}/register-by-privy`, body, encrypted),
  postAbstractMigrationConsent: () =>
    getHttpClient().post(`${V3}/abs-migration-consent`, {}, encrypted),
  getUserBanStatus: () => getHttpClient().get<UserBanStatusDto>(`${V3}/me/ban-status`),
};
