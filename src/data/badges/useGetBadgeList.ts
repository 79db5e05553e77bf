import { keepPreviousData, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { badgeApi, type BadgeListParams, type BadgeListRes } from '@/domain/badges';
import { askForNextPage, joinPages } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

const allOf = joinPages(
  ({ items }: BadgeListRes) => items,
  ({ id }) => id,
);

const toList = (list: InfiniteData<BadgeListRes>) => ({
  items: allOf(list),
  totalCount: list.pages[0]?.totalCount ?? 0,
  filteredCount: list.pages[0]?.filteredCount ?? 0,
});

/**
 * The signed-in user's badges, page by page. Those of the last filter stay until the new ones are there;
 * `isPlaceholderData` tells them apart. The boundary around catches a first failure.
 */
export function useGetBadgeList(params: Omit<BadgeListParams, 'take' | 'skip'>) {
  const list = useInfiniteQuery({
    queryKey: QUERY_KEYS.badge.list({
      badgeCategory: undefined,
      badgeSubCategory: undefined,
      ...params,
    }),
    queryFn: async ({ pageParam: skip }) => (await badgeApi.getBadgeList({ ...params, skip })).data,
    initialPageParam: 0,
    getNextPageParam: ({ items }, pages) =>
      items?.length ? pages.flatMap((page) => page.items).length : undefined,
    select: toList,
    placeholderData: keepPreviousData,
    staleTime: 0,
    throwOnError: (_, { state }) => state.data === undefined,
  });
  const { data, refetch, isFetching, isFetchingNextPage, isPlaceholderData } = list;
  return {
    data,
    params,
    fetchNextPage: () => askForNextPage(list),
    refetch,
    isFetching,
    isFetchingNextPage,
    isPlaceholderData,
    isFirstLoading: data === undefined,
  };
}
