import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { QUERY_KEYS } from '@/data';
import { getMimora } from '@/domain/photoFeed';
import { sourcesInOrder } from './mimoraTags';

export const mimoraTagsQuery = queryOptions({
  queryKey: QUERY_KEYS.mimoras.tags(),
  queryFn: async () => (await getMimora().mimoraControllerGetMimoraTags(getLanguageHeader())).data,
  select: sourcesInOrder,
});

/** Where photos can come from, each source with the types of photos that come from there. */
export function useGetMimoraTag() {
  const { data: tags } = useSuspenseQuery(mimoraTagsQuery);
  return { tags };
}
