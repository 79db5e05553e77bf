import type { InfiniteData } from '@tanstack/react-query';
import type { GetArchivedMimorasRes, GetMimorasRes, GetTopMimorasRes } from '@/domain/photoFeed';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

/** What the keys of all lists of one kind begin with, whosever they are. */
const lists = (kind: keyof typeof QUERY_KEYS.mimoras) => ({
  queryKey: [...QUERY_KEYS.mimoras.all, kind],
});

const removeFromPages = <Entry>(
  kind: Parameters<typeof lists>[0],
  isOther: (entry: Entry) => boolean,
) =>
  getQueryClient().setQueriesData<InfiniteData<Entry[]>>(
    lists(kind),
    (list) => list && { ...list, pages: list.pages.map((page) => page.filter(isOther)) },
  );

/**
 * Takes a post that is gone out of every list that has been read: a fan may come back to any of them. They also
 * hold what can't be drawn.
 */
export function removeFromMimoraLists(postId: number): void {
  removeFromPages<GetMimorasRes[0]>('list', ({ id }) => id !== postId);
  removeFromPages<GetMimorasRes[0]>('owned', ({ id }) => id !== postId);
  removeFromPages<GetArchivedMimorasRes[0]>('archived', ({ post }) => post?.id !== postId);
  getQueryClient().setQueriesData<GetTopMimorasRes>(lists('top'), (best) =>
    best?.filter(({ post }) => post?.id !== postId),
  );
}
