import {
  feedKinds,
  getRoomPost,
  getRoomPostsResToRoomFeed,
  type GetRoomPostsParams,
  type GetRoomPostsRes,
  type RoomFeed,
  type RoomFeedFilterType,
} from '@/domain/rooms';
import {
  artistInfiniteQuery,
  askForNextPage,
  joinPages,
  useArtistSuspenseInfiniteQuery,
} from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

interface RoomPostsOf {
  filter: RoomFeedFilterType;
  /** The member whose room it is; left out, everybody's posts. */
  artistMemberId?: number;
}

const postsOf = ({ posts }: GetRoomPostsRes) => posts;

/** A post and a replay may have the same id. */
const idOf = ({ type, id }: RoomFeed) => `${type}-${id}`;
const feedOfPages = joinPages(getRoomPostsResToRoomFeed, idOf);

const optionsFor = ({ filter, artistMemberId }: RoomPostsOf) => {
  const kind = feedKinds[filter];
  return {
    queryKey: QUERY_KEYS.roomPosts.list,
    queryFnController: (params: GetRoomPostsParams, headers: Record<string, string>) =>
      getRoomPost().roomPostControllerGetRoomPosts(params, headers),
    params: {
      take: 10,
      skip: 0,
      ...(kind && { kind }),
      ...(artistMemberId && { artistMemberId }),
    },
    initialPageParam: 0,
    nextPageParamName: 'skip',
    itemsOf: postsOf,
    // Those that come twice count too: the server skips what it has sent.
    getNextPageParam: (_: GetRoomPostsRes, pages: GetRoomPostsRes[]) =>
      pages.flatMap(postsOf).length,
    select: feedOfPages,
  };
};

export const roomPostsQuery = (artistId: string, of: RoomPostsOf) =>
  artistInfiniteQuery(optionsFor(of), artistId);

/** What the selected artist's members have posted, and their replays. The screen waits for the first page. */
export function useGetRoomPosts(of: RoomPostsOf) {
  const feed = useArtistSuspenseInfiniteQuery(optionsFor(of));
  return {
    roomFeedList: feed.data,
    fetchNextPage: () => askForNextPage(feed),
    isLoadingMore: feed.isFetchingNextPage,
  };
}
