import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  artistInfiniteQuery,
  useCurrentArtistId,
  type ArtistSuspenseInfiniteQueryOptions,
} from '@/data';
import type { Post, SeekDirection } from '@/domain/photoFeed';
import type { Id } from '@/navigation/main/params/common';

/** Where a page begins. */
export interface Cursor {
  from: Id;
  direction: SeekDirection;
  /** The first page holds the post that it begins at. */
  isStart?: true;
}

/** Nothing where a page has no post to go on from. */
export const cursorFrom = (from: Id | undefined, direction: SeekDirection): Cursor | undefined =>
  from ? { from, direction } : undefined;

/**
 * Reads the posts around one of them: its own page at once, the one above it next, and more when asked.
 * Without the first page the screen fails; without another the list stays as it is.
 */
export function usePagesAround<Params extends object, Page>(
  options: ArtistSuspenseInfiniteQueryOptions<Params, Page, Cursor, Post[]>,
) {
  const currentArtistId = useCurrentArtistId();
  // A link may choose another artist before the fan comes back to these posts.
  const [artistId] = useState(currentArtistId);
  const { data, fetchPreviousPage, fetchNextPage } = useInfiniteQuery({
    ...artistInfiniteQuery(options, artistId),
    // Read anew, the pages would begin elsewhere.
    staleTime: 'static',
    throwOnError: (_, query) => query.state.data === undefined,
  });

  const wanted = useRef(new Set<typeof fetchNextPage | typeof fetchPreviousPage>());
  /** One after the other: the cache throws away the page that another one overtakes. */
  const read = async (fetchPage: typeof fetchNextPage | typeof fetchPreviousPage) => {
    const isReading = wanted.current.size > 0;
    wanted.current.add(fetchPage);
    if (isReading) return;
    // A set also gives what is added on the way.
    for (const fetchWanted of wanted.current) {
      await fetchWanted();
      wanted.current.delete(fetchWanted);
    }
  };
  const fetchTop = () => void read(fetchPreviousPage);

  const isStartRead = data !== undefined;
  const onStartRead = useEffectEvent(fetchTop);
  useEffect(() => {
    if (isStartRead) onStartRead();
  }, [isStartRead]);

  return { posts: data, fetchTop, fetchBottom: () => void read(fetchNextPage) };
}
