import { getVossel, getVosselFiltersResponseDtoToVosselFilters } from '@/domain/cards';
import { useArtistSuspenseQuery } from '../artistQueries/useArtistSuspenseQuery';
import { QUERY_KEYS } from '../constants/queryKeys';

/** For `artistQuery`, where a page reads it together with its cards. */
export const vosselFiltersQuery = {
  queryKey: QUERY_KEYS.vossel.filters,
  queryFnController: getVossel().vosselControllerGetVosselFilters,
  select: getVosselFiltersResponseDtoToVosselFilters,
};

/** What the cards of the selected artist can be filtered and sorted by. The screen waits for it. */
export function useGetVosselFilters() {
  const { data, refetch } = useArtistSuspenseQuery(vosselFiltersQuery);
  return { ...data, refetchFilters: refetch };
}
