/*
 * Reads an artist's archive page by page and gives it out as one flat list of posts. The same
 * options serve the hook and the query made for reading ahead, so both meet under one key in the
 * cache.
 */
import {
  artistInfiniteQuery,
  askForNextPage,
  QUERY_KEYS,
  useArtistSuspenseInfiniteQuery,
  type ArtistSuspenseInfiniteQueryOptions,
} from '@/data';
import { archivedPostsOfPages } from '@/data/photoFeed';
import {
  getMimora,
  MAX_ITEM_LENGTH_PER_FETCH,
  type ArchivedMimorasParams,
  type GetArchivedMimorasRes,
  type Post,
} from '@/domain/photoFeed';

type Cursor = number | undefined;

const archiveOptions: ArtistSuspenseInfiniteQueryOptions<
  ArchivedMimorasParams,
  GetArchivedMimorasRes,
  Cursor,
  Post[]
> = {
  // The key names no starting point, since this list begins at the newest entry. The cursor of
  // later pages travels as the page param and leaves the key alone.
  queryKey: ({ artistId }) => QUERY_KEYS.mimoras.archived({ artistId, fromArchiveNo: undefined }),
  queryFnController: getMimora().mimoraControllerGetArchivedMimoras,
  params: {
    limit: MAX_ITEM_LENGTH_PER_FETCH,
    sort: 'desc',
    seekDirection: 'before_than',
    includeFromArchive: false,
  },
  initialPageParam: undefined,
  nextPageParamName: 'fromArchiveNo',
  itemsOf: (page) => page,
  // The last row's number is the next cursor: a page that ends at 41 asks for what comes before
  // 41. An empty page gives undefined, which tells the query that there is no further page.
  getNextPageParam: (page) => page.at(-1)?.archiveNo,
  select: archivedPostsOfPages,
};

export const archivedMimorasQuery = (artistId: string) =>
  artistInfiniteQuery(archiveOptions, artistId);

/** The posts that fans have kept by liking them, the latest first. */
export function useGetArchivedMimoraSuspenseInfinite() {
  const list = useArtistSuspenseInfiniteQuery(archiveOptions);
  return {
    archivedMimoras: list.data,
    isLoadingMore: list.isFetchingNextPage,
    refetchArchivedMimoras: list.refetch,
    fetchNextMimoraArchives: () => askForNextPage(list),
  };
}
