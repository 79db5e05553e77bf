/*
 * Sets up the paged reading of posts around a given one, in the order that the filter asks for.
 * The filter yields a direction that the first page and the next ones follow, while previous pages
 * go the opposite way. usePagesAround does the reading, and each cursor becomes the start of one
 * request.
 */
import { QUERY_KEYS } from '@/data';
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
} from '@/domain/photoFeed';
import { cursorFrom, usePagesAround } from './usePagesAround';

interface MimorasAround {
  fromPostId: number;
  filter: FilterType;
  artistMemberIds?: number[];
  inTagIds?: number[];
  /** Each visit reads its own pages. */
  visit: string;
}

/** The posts of today around one of them. */
export function useGetMimorasInfinite({
  fromPostId,
  filter,
  artistMemberIds = [],
  inTagIds,
  visit,
}: MimorasAround) {
  const onward = directionOf(filter);
  return usePagesAround<MimorasParams, GetMimorasRes>({
    // The filter, members and tags are not passed to the key, so a change to them needs a new
    // visit to get other pages.
    queryKey: ({ artistId }) => [...QUERY_KEYS.mimoras.list({ artistId, fromPostId }), visit],
    queryFnController: (params, headers, { from, direction, isStart = false }) =>
      getMimora().mimoraControllerGetMimoras(
        {
          ...params,
          fromPostId: from,
          seekDirection: seekDirectionOf(direction),
          includeFromPost: isStart,
        },
        headers,
      ),
    params: {
      ...orderOf(filter),
      limit: MAX_ITEM_LENGTH_PER_FETCH,
      seekDirection: seekDirectionOf(onward),
      artistMemberIds,
      inTagIds,
      includeFromPost: false,
    },
    initialPageParam: { from: fromPostId, direction: onward, isStart: true },
    nextPageParamName: 'fromPostId',
    itemsOf: (page) => page,
    getNextPageParam: (page) => cursorFrom(page.at(-1)?.id, onward),
    // If onward is 'past' and the page holds 9, 8, 7, this continues from 9 towards 'future'.
    getPreviousPageParam: (page) => cursorFrom(page[0]?.id, onward === 'past' ? 'future' : 'past'),
    select: postsOfPages,
  });
}
