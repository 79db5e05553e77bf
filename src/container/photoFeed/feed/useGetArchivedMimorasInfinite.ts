/*
 * Sets up the paged reading of archived posts in both directions from a given archive number. Next
 * pages go towards the past and previous ones towards the future, while usePagesAround decides
 * when each is read. Every cursor is turned into the start and seek direction of one request.
 */
import { QUERY_KEYS } from '@/data';
import { archivedPostsOfPages } from '@/data/photoFeed';
import {
  getMimora,
  MAX_ITEM_LENGTH_PER_FETCH,
  seekDirectionOf,
  type ArchivedMimorasParams,
  type GetArchivedMimorasRes,
} from '@/domain/photoFeed';
import type { Id } from '@/navigation/main/params/common';
import { cursorFrom, usePagesAround } from './usePagesAround';

interface ArchivedMimorasAround {
  fromArchiveNo: Id;
  /** Each visit reads its own pages. */
  visit: string;
}

/** The archived posts around one of them, newest first. */
export const useGetArchivedMimorasInfinite = ({ fromArchiveNo, visit }: ArchivedMimorasAround) =>
  usePagesAround<ArchivedMimorasParams, GetArchivedMimorasRes>({
    queryKey: ({ artistId }) => [
      ...QUERY_KEYS.mimoras.archived({ artistId, fromArchiveNo }),
      visit,
    ],
    // What the cursor says replaces the defaults in params. Just the first page includes the post
    // it starts at; otherwise that post would come twice.
    queryFnController: (params, headers, { from, direction, isStart = false }) =>
      getMimora().mimoraControllerGetArchivedMimoras(
        {
          ...params,
          fromArchiveNo: from,
          seekDirection: seekDirectionOf(direction),
          includeFromArchive: isStart,
        },
        headers,
      ),
    params: {
      limit: MAX_ITEM_LENGTH_PER_FETCH,
      sort: 'desc',
      seekDirection: 'before_than',
      includeFromArchive: false,
    },
    initialPageParam: { from: fromArchiveNo, direction: 'past', isStart: true },
    nextPageParamName: 'fromArchiveNo',
    itemsOf: (page) => page,
    // With 40, 39, 38 on a page, the next one starts from 38. An empty page gives no cursor, which
    // ends this direction.
    getNextPageParam: (page) => cursorFrom(page.at(-1)?.archiveNo, 'past'),
    getPreviousPageParam: (page) => cursorFrom(page[0]?.archiveNo, 'future'),
    select: archivedPostsOfPages,
  });
