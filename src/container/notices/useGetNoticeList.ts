import { getNotice } from '@/container/news';
import { askForNextPage, joinPages, QUERY_KEYS, useArtistSuspenseInfiniteQuery } from '@/data';
import type { Notice } from '@/domain/notices';

const PAGE_SIZE = 10;

const itemsOf = ({ result }: { result: Notice[] }) => result;

export const noticeListAdapter = joinPages(itemsOf, ({ id }) => id);

/** The announcements of the selected artist, newest first. Every visit reads them anew. */
export function useGetNoticeList() {
  const notices = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.notice.list,
    queryFnController: getNotice().noticeControllerGetNotices,
    params: { take: PAGE_SIZE },
    initialPageParam: 0,
    nextPageParamName: 'skip',
    itemsOf,
    // The server doesn't tell how many there are: the page that brings nothing is the last.
    getNextPageParam: (_, pages) => pages.flatMap(itemsOf).length,
    select: noticeListAdapter,
    staleTime: 0,
  });
  return {
    noticeList: notices.data,
    fetchNextPage: () => askForNextPage(notices),
    isFetchingNextPage: notices.isFetchingNextPage,
    refetch: notices.refetch,
  };
}
