/*
 * Reads the main page's news through a query object and a hook that suspends until the sections
 * are there.
 */
import { QUERY_KEYS, useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '@/data';
import type { NewsForMain } from '@/domain/newsSections';
import { mapWhole } from '@/domain/wholeRecords';
import { getNews } from '../newsApi';

export const newsQuery: ArtistSuspenseQueryOptions<
  { artistId?: string },
  NewsForMain,
  NewsForMain
> = {
  queryKey: QUERY_KEYS.news.forMain,
  queryFnController: getNews().newsControllerControllerGetNewsForMain,
  // A section that comes without contents gets an empty list, so callers can go through contents
  // without a check.
  select: ({ sections }) => ({
    sections: mapWhole(sections, (section) => ({ ...section, contents: section.contents ?? [] })),
  }),
};

/** What the selected artist has to tell, in sections. */
export function useGetNews() {
  const { data: news, refetch: refetchNews } = useArtistSuspenseQuery(newsQuery);
  return { news, refetchNews };
}
