import { tavioHttpClient } from '@/core/api';
import type { FormFile } from './user';

type Params = Record<string, unknown>;
type Headers = Record<string, string>;

const V3 = '/bff/v3/live-sessions';
const momentsOf = (liveSessionId: number) => `${V3}/${liveSessionId}/moments`;

const get = <Body>(url: string, params?: Params, headers?: Headers) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

const postJson = (url: string, data: object, headers?: Headers) =>
  tavioHttpClient({
    method: 'POST',
    url,
    data,
    headers: { 'Content-Type': 'application/json', ...headers },
  });

/**
 * The server's operations on broadcasts and on moments: the cards that fans make of a broadcast's pictures.
 * The app reads broadcasts through `liveSessionApi`.
 */
export const getLiveSession = () => ({
  /** Charges the user, who can have one of each broadcast. */
  liveSessionControllerAddLiveSessionMoment: (
    liveSessionId: number,
    { file }: { file?: FormFile },
  ) => {
    const form = new FormData();
    if (file) form.append('file', file as Blob);
    return tavioHttpClient({
      method: 'POST',
      url: momentsOf(liveSessionId),
      data: form,
      headers: { 'Content-Type': 'multipart/form-data' },
    });
  },
  /** How many the user has made. */
  liveSessionControllerGetLiveSessionMomentCount: (liveSessionId: number) =>
    get<{ count: number }>(`${momentsOf(liveSessionId)}/count`),

  liveSessionControllerIsOnAir: (params: Params) => get(`${V3}/on-air`, params),
  liveSessionControllerGetLiveSessions: (body: object, headers?: Headers) =>
    postJson(`${V3}/get-list`, body, headers),
  liveSessionControllerGetChat: (body: object, headers?: Headers) =>
    postJson(`${V3}/get-detail`, body, headers),
  liveSessionControllerGetToken: (body: object) => postJson(`${V3}/get-user-token`, body),

  liveSessionControllerDeprecatedGetLiveSessions: (params: Params, headers?: Headers) =>
    get(V3, params, headers),
  liveSessionControllerDeprecatedGetChat: (liveSessionId: number, headers?: Headers) =>
    get(`${V3}/${liveSessionId}`, undefined, headers),
  liveSessionControllerDeprecatedGetToken: (liveSessionId: number) =>
    get(`${V3}/${liveSessionId}/user-token`),
});
