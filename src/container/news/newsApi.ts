/*
 * Builds the requests for news: each function hands a method, a path and its parameters to the
 * shared HTTP client and returns what that returns. Nothing is kept between calls, so getNews may
 * be called anywhere, even while a module loads.
 */
import { tavioHttpClient } from '@/core/api';
import type { ExclusivePage, IFeedItem, NewsFeedPage } from '@/domain/news';
import type { NewsForMain } from '@/domain/newsSections';

const NEWS = '/bff/v3/news';
const FEED = `${NEWS}/feed`;

interface OfArtist {
  artistId?: string;
}
type Headers = Record<string, string>;

/**
 * The id is encoded to stay a single part of the path: "a/b" becomes "a%2Fb" instead of adding a
 * level.
 */
const feedPath = (id: string) => `${FEED}/${encodeURIComponent(id)}`;

/** The server's operations on an artist's news. */
export const getNews = () => ({
  newsControllerControllerGetNewsForMain: (params: OfArtist, headers?: Headers) =>
    tavioHttpClient<NewsForMain>({ method: 'GET', url: NEWS, params, headers }),
  newsControllerControllerGetNewsExclusive: (
    params: OfArtist & { startAfter: string; limit: number },
    headers?: Headers,
  ) => tavioHttpClient<ExclusivePage>({ method: 'GET', url: `${NEWS}/exclusive`, params, headers }),
  newsControllerControllerGetNewsFeed: (params: OfArtist & { size: number; page?: number }) =>
    tavioHttpClient<NewsFeedPage>({ method: 'GET', url: FEED, params }),
  newsControllerControllerGetNewsFeedDetail: (id: string, headers?: Headers) =>
    tavioHttpClient<IFeedItem>({ method: 'GET', url: feedPath(id), headers }),
  // Liking and taking it back are the same POST; isLike in the body tells them apart.
  newsControllerControllerLikeNewsFeed: (id: string, body: { isLike: boolean }) =>
    tavioHttpClient({
      method: 'POST',
      url: `${feedPath(id)}/like`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
});
