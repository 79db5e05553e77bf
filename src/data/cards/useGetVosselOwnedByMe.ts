import { keepPreviousData, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import {
  getMyVosselsResToVosselCollection,
  getVossel,
  type MyVosselsParams,
  type MyVosselsRes,
} from '@/domain/cards';
import { askForNextPage } from '../artistQueries/askForNextPage';
import { joinPages } from '../artistQueries/joinPages';
import { QUERY_KEYS } from '../constants/queryKeys';

const allOf = joinPages(
  ({ vossels }: MyVosselsRes) => vossels,
  ({ tokenId }) => tokenId,
);
const toCells = (pages: InfiniteData<MyVosselsRes>) =>
  getMyVosselsResToVosselCollection(allOf(pages));

/** The user's cards copy by copy, page by page. A list stays on screen while another one loads. */
export function useGetVosselOwnedByMe(params: MyVosselsParams, enabled = true) {
  const list = useInfiniteQuery({
    queryKey: QUERY_KEYS.vossel.ownedByMe.list(params),
    queryFn: async ({ pageParam }) => {
      const page = { limit: 30, sort: 'newest', ...params, start_after: String(pageParam) };
      return (await getVossel().vosselControllerGetMyVossels(page)).data;
    },
    initialPageParam: 0,
    getNextPageParam: ({ hasNext, nextStartAfter }) =>
      hasNext ? Number(nextStartAfter) : undefined,
    select: toCells,
    placeholderData: keepPreviousData,
    enabled,
  });
  return {
    data: list.data,
    fetchNextPage: () => askForNextPage(list),
    refetch: list.refetch,
    isVosselListLoading: list.isLoading || list.isPlaceholderData,
    isError: list.isError,
  };
}
