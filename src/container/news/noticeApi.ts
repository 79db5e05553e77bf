/*
 * Builds the requests for notices on the shared HTTP client, without any state of its own. Lists
 * and details both come wrapped in a result field, which the callers take off.
 */
import { tavioHttpClient } from '@/core/api';
import type { Notice, NoticeDetail } from '@/domain/notices';

const NOTICES = '/bff/v3/notices';

interface OfArtist {
  artistId?: string;
}
type Headers = Record<string, string>;

/** The server's operations on an artist's notices. */
export const getNotice = () => ({
  // The notice list asks with take 10 and sends as skip the number of notices it already holds.
  noticeControllerGetNotices: (
    params: OfArtist & { skip?: number; take: number },
    headers?: Headers,
  ) => tavioHttpClient<{ result: Notice[] }>({ method: 'GET', url: NOTICES, params, headers }),
  noticeControllerGetNoticeMainBanners: (params: OfArtist, headers?: Headers) =>
    tavioHttpClient<{ result: Notice[] }>({
      method: 'GET',
      url: `${NOTICES}/main-banners`,
      params,
      headers,
    }),
  noticeControllerGetNoticeDetail: (id: number, headers?: Headers) =>
    tavioHttpClient<{ result: NoticeDetail }>({ method: 'GET', url: `${NOTICES}/${id}`, headers }),
});
