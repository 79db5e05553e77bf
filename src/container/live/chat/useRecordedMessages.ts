import { useSuspenseInfiniteQuery } from '@tanstack/react-query';
import type { ChatChannel, ChatMessage, MessageRange } from '@/platform/chat';

const PAGE = 100;

/** A chat that is over, in pages that go on both ways from the given message, or back from the newest. */
export function useRecordedMessages(channel: ChatChannel, firstId: string | undefined) {
  const { data, fetchPreviousPage, fetchNextPage } = useSuspenseInfiniteQuery({
    queryKey: ['recorded-chat', channel.id, firstId],
    queryFn: ({ pageParam }) => channel.query({ ...pageParam, limit: PAGE }),
    initialPageParam: (firstId ? { from: firstId } : {}) as MessageRange,
    getPreviousPageParam: ([oldest]: ChatMessage[]) => oldest && { before: oldest.id },
    getNextPageParam: (page: ChatMessage[]) =>
      page.length < PAGE ? undefined : { after: page.at(-1)!.id },
    select: ({ pages }) => pages.flat(),
    // The next visit begins elsewhere.
    gcTime: 0,
    staleTime: Infinity,
  });
  return {
    messages: data,
    loadOlder: () => void fetchPreviousPage(),
    loadNewer: () => void fetchNextPage(),
  };
}
