import type { InfiniteData } from '@tanstack/react-query';
import {
  artistInfiniteQuery,
  askForNextPage,
  QUERY_KEYS,
  useArtistSuspenseInfiniteQuery,
  useCurrentArtistId,
  type ArtistSuspenseInfiniteQueryOptions,
} from '@/data';
import { postsOfPages } from '@/data/photoFeed';
import {
  directionOf,
  FilterType,
  getMimora,
  MAX_ITEM_LENGTH_PER_FETCH,
  orderOf,
  seekDirectionOf,
  type GetMimorasRes,
  type MimorasParams,
  type Post,
} from '@/domain/photoFeed';

export interface MimoraChoice {
  filter: FilterType;
  /** Empty for everybody. */
  artistMemberIds: number[];
  /** Nothing for all posts. An empty list leaves none. */
  inTagIds?: number[];
}

type Cursor = number | undefined;

const mimorasOptions = (
  { filter, artistMemberIds, inTagIds }: MimoraChoice,
  artistId: string,
): ArtistSuspenseInfiniteQueryOptions<MimorasParams, GetMimorasRes, Cursor, Post[]> => ({
  queryKey: (params) => [
    ...QUERY_KEYS.mimoras.list({ ...params, fromPostId: undefined }),
    { filter, artistMemberIds, inTagIds },
  ],
  queryFnController: async (params, headers) =>
    inTagIds?.length === 0 ? { data: [] } : getMimora().mimoraControllerGetMimoras(params, headers),
  params: {
    ...orderOf(filter),
    limit: MAX_ITEM_LENGTH_PER_FETCH,
    seekDirection: seekDirectionOf(directionOf(filter)),
    artistMemberIds,
    inTagIds,
    includeFromPost: false,
  },
  initialPageParam: undefined,
  nextPageParamName: 'fromPostId',
  itemsOf: (page) => page,
  getNextPageParam: (page) => page.at(-1)?.id,
  select: postsOfPages,
  // The posts on screen stay until others are there, unless they are another artist's.
  placeholderData: (before, query) =>
    query?.queryKey.includes(artistId)
      ? (before as InfiniteData<GetMimorasRes, Cursor>)
      : undefined,
});

/** The posts that a fan who has chosen nothing yet begins with. */
export const firstMimorasQuery = (artistId: string) =>
  artistInfiniteQuery(
    mimorasOptions({ filter: FilterType.NEW, artistMemberIds: [] }, artistId),
    artistId,
  );

/** The posts of today. */
export function useGetMimorasSuspenseInfinite(choice: MimoraChoice) {
  const list = useArtistSuspenseInfiniteQuery(mimorasOptions(choice, useCurrentArtistId()));
  return {
    mimoras: list.data,
    /** These are the posts of the last choice: those of this one are on their way. */
    isChanging: list.isPlaceholderData,
    refetchMimoras: list.refetch,
    fetchNextMimoras: () => askForNextPage(list),
  };
}
