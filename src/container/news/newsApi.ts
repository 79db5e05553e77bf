import { tavioHttpClient } from '@/core/api';
import type { NewsFeedPage } from '@/domain/news';

const FEED = '/bff/v3/news/feed';

/** The server's operations on an artist's news. */
export const getNews = () => ({
  newsControllerControllerGetNewsFeed: (params: {
    artistId?: string;
    size: number;
    page?: number;
  }) => tavioHttpClient<NewsFeedPage>({ method: 'GET', url: FEED, params }),
  newsControllerControllerLikeNewsFeed: (id: string, body: { isLike: boolean }) =>
    tavioHttpClient({
      method: 'POST',
      url: `${FEED}/${encodeURIComponent(id)}/like`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
});
