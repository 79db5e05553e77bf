import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getEdition, getEditionsByArtistResToEditions } from '@/domain/grids';

/** For `artistQuery`, where a page reads it together with others. */
export const editionsQuery = {
  queryKey: QUERY_KEYS.editions.list,
  queryFnController: getEdition().editionControllerGetEditionsByArtist,
  select: getEditionsByArtistResToEditions,
};

/** The grid editions of the selected artist, of all seasons. */
export function useGetGridEdition() {
  const { data: editions } = useArtistSuspenseQuery(editionsQuery);
  return { editions };
}
