import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import { joinPages, QUERY_KEYS, readNextPage } from '@/data';
import { getLiveClip } from '@/domain/liveClips';
import { countInPlace, type CommentListId, type CommentPage } from './commentList';

const PAGE_SIZE = 30;

const commentsOf = joinPages(
  (page: CommentPage) => page,
  ({ id }) => id,
);

/** What fans wrote about a replay. The list of the order before stays until the new one is there. */
export function useGetLiveClipCommentList({ liveClipId, order }: CommentListId) {
  const queryKey = QUERY_KEYS.liveClips.commentList({ liveClipId, order });
  const {
    data: commentList,
    isLoadingError: hasFailed,
    isPlaceholderData: isChanging,
    refetch,
    fetchNextPage,
  } = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam: skip }): Promise<CommentPage> => {
      const params = { order, sort: 'desc', skip, take: PAGE_SIZE } as const;
      return (await getLiveClip().liveClipControllerGetLiveClipComments(liveClipId, params)).data;
    },
    initialPageParam: 0,
    // Others may have written since the end was reached.
    getNextPageParam: (_, pages) => countInPlace(pages),
    select: commentsOf,
    placeholderData: keepPreviousData,
    staleTime: 0,
  });

  const fetchNextCommentListPage = () => readNextPage({ queryKey, fetchNextPage });
  return {
    commentList,
    isChanging,
    hasFailed,
    retry: () => void refetch(),
    fetchNextCommentListPage,
  };
}
