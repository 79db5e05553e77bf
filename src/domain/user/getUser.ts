import { tavioHttpClient } from '@/core/api';
import type {
  LoginCodeDto,
  SearchUserRes,
  UpdateUserInfoDto,
  UserBanStatusDto,
  UserDetailWithFollowingArtistDto,
  UserProfileData,
  UserProfileVisibility,
} from './records';

type Params = Record<string, unknown>;
type Headers = Record<string, string>;

/** A picture for a multipart form: a file's address on the phone, its content in a browser. */
export type FormFile = Blob | { uri: string; name: string; type: string };

const V3 = '/bff/v3/users';

const get = <Body>(url: string, params?: Params, headers?: Headers) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

const sendJson = <Body>(method: 'POST' | 'PUT' | 'PATCH', url: string, data: object) =>
  tavioHttpClient<Body>({ method, url, data, headers: { 'Content-Type': 'application/json' } });

const post = <Body>(url: string) => tavioHttpClient<Body>({ method: 'POST', url });

function imageForm(image: FormFile | undefined): FormData {
  const form = new FormData();
  if (image) form.append('image', image as Blob);
  return form;
}

/** The server's operations on users. None of them encrypts its body. */
export const getUser = () => ({
  userControllerGetMeV4: () => get('/bff/v4/users/me'),
  userControllerGetMe: () => get<UserDetailWithFollowingArtistDto>(`${V3}/me`),
  userControllerUpdateUserInfo: (body: UpdateUserInfoDto) =>
    sendJson<UserDetailWithFollowingArtistDto>('PUT', `${V3}/me`, body),
  userControllerUpdateUserNicknameBirth: (body: { nickname: string; birth: string }) =>
    sendJson('PATCH', `${V3}/me`, body),
  userControllerDeleteUser: () => tavioHttpClient({ method: 'DELETE', url: `${V3}/me` }),
  userControllerUpdateUserArtistActivity: (body: { artistId: string }) =>
    sendJson('PUT', `${V3}/activity-logs`, body),
  userControllerUpdateProfileVisibility: (
    body: { artistId: string } & Partial<UserProfileVisibility>,
  ) => sendJson<UserProfileVisibility>('PATCH', `${V3}/me/profile-visibility`, body),
  userControllerUpsertStatusMessage: (body: { artistId: string; statusMessage: string }) =>
    sendJson('POST', `${V3}/me/status-message`, body),
  userControllerGetUserBanStatus: () => get<UserBanStatusDto>(`${V3}/me/ban-status`),
  userControllerUpdateUserProfile: (body: { image?: FormFile }, params: { artistId: string }) =>
    tavioHttpClient({
      method: 'POST',
      url: `${V3}/me/profile`,
      params,
      data: imageForm(body.image),
      headers: { 'Content-Type': 'multipart/form-data' },
    }),
  userControllerDeleteUserProfile: (params: { artistId: string }) =>
    tavioHttpClient({ method: 'DELETE', url: `${V3}/me/profile`, params }),
  userControllerRegisterToken: (body: { pushToken: string; deviceLocale: string }) =>
    sendJson('POST', `${V3}/me/push-notification-token`, body),
  userControllerLogoutFromSession: () => post(`${V3}/logout-from-session`),
  userControllerLoginByPrivy: (body: object) => sendJson('POST', `${V3}/login-by-privy`, body),
  userControllerRegisterByPrivy: (body: object) =>
    sendJson('POST', `${V3}/register-by-privy`, body),
  userControllerIssueWebLoginToken: () => post<{ token: string }>(`${V3}/web-login-token`),
  userControllerLoginByWebToken: (body: object) =>
    sendJson('POST', `${V3}/login-by-web-token`, body),
  userControllerLoginByPrivyWeb: (body: object) =>
    sendJson('POST', `${V3}/login-by-privy-web`, body),
  userControllerRegisterByPrivyWeb: (body: object) =>
    sendJson('POST', `${V3}/register-by-privy-web`, body),
  userControllerUpdateLastViewArtist: (body: object) =>
    sendJson('POST', `${V3}/last-viewed-artist`, body),
  userControllerRefreshAccessToken: (body: object) =>
    sendJson('POST', `${V3}/refresh-access-token`, body),
  userControllerAbsMigrationConsent: () => post(`${V3}/abs-migration-consent`),
  userControllerSearchUser: (
    params: { nickname: string; skip: number; take: number },
    headers?: Headers,
  ) => get<SearchUserRes>(`${V3}/search`, params, headers),
  userControllerGetUserByNickname: (nickname: string) =>
    get(`${V3}/by-nickname/${encodeURIComponent(nickname)}`),
  userControllerGetLoginByQrToken: (params: Params, headers?: Headers) =>
    get(`${V3}/login-by-qr/ticket`, params, headers),
  userControllerLoginByQr: (body: object) => sendJson('POST', `${V3}/login-by-qr/ticket`, body),
  userControllerCertifyLoginByQr: (body: object) =>
    sendJson('POST', `${V3}/login-by-qr/certify`, body),
  userControllerIssueOtpForLoginQrTicket: (body: { ticket: string }) =>
    sendJson<LoginCodeDto>('POST', `${V3}/login-by-qr/issue-otp`, body),
  userControllerUpdateNickname: (body: { nickname: string }) =>
    sendJson('PATCH', `${V3}/me/nickname`, body),
  userControllerGetUser: (userId: number, params: { artistId: string }) =>
    get<UserProfileData>(`${V3}/${userId}`, params),
  userControllerGetProfileVisibility: (userId: number, params: { artistId: string }) =>
    get<UserProfileVisibility>(`${V3}/${userId}/profile-visibility`, params),
});
