/*
 * Describes the fan's own posts as an infinite query and hands out its parts under names for the
 * grid. Each further page asks for the posts before the last one of the page that came before it.
 */
import {
  askForNextPage,
  QUERY_KEYS,
  useArtistSuspenseInfiniteQuery,
  type ArtistSuspenseInfiniteQueryOptions,
} from '@/data';
import { postsOfPages } from '@/data/photoFeed';
import {
  getMimora,
  MAX_ITEM_LENGTH_PER_FETCH,
  type GetMimorasRes,
  type OwnedMimorasParams,
  type Post,
} from '@/domain/photoFeed';

type Cursor = number | undefined;

const ownedOptions: ArtistSuspenseInfiniteQueryOptions<
  OwnedMimorasParams,
  GetMimorasRes,
  Cursor,
  Post[]
> = {
  queryKey: QUERY_KEYS.mimoras.owned,
  queryFnController: getMimora().mimoraControllerGetOwnedMimoras,
  params: {
    limit: MAX_ITEM_LENGTH_PER_FETCH,
    sort: 'desc',
    seekDirection: 'before_than',
    includeFromPost: false,
  },
  initialPageParam: undefined,
  nextPageParamName: 'fromPostId',
  itemsOf: (page) => page,
  // A page that ends with id 81 makes the next one ask with fromPostId 81, and includeFromPost
  // false keeps that post from coming twice. An empty page has no last id, so undefined ends the
  // paging.
  getNextPageParam: (page) => page.at(-1)?.id,
  select: postsOfPages,
};

/** What the fan has posted about the selected artist, newest first. */
export function useGetMyMimorasInfinite() {
  const list = useArtistSuspenseInfiniteQuery(ownedOptions);
  return {
    myMimoras: list.data,
    isLoadingMore: list.isFetchingNextPage,
    refetchMyMimoras: list.refetch,
    fetchNextMyMimoras: () => askForNextPage(list),
  };
}
