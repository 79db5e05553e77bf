import { queryOptions, useQuery } from '@tanstack/react-query';
import { getArtist, getArtistListResToArtist } from '@/domain/artist';
import { QUERY_KEYS } from '../constants/queryKeys';

export const artistListQuery = queryOptions({
  queryKey: QUERY_KEYS.artist.list(),
  queryFn: () => getArtist().artistControllerGetArtistList(),
  select: ({ data }) => getArtistListResToArtist(data),
});

/** All artists in the server's order. With `isDisabled` only `refetchArtistList` asks the server. */
export function useGetArtistList(isDisabled = false) {
  const {
    data: artistList,
    isLoadingError,
    refetch,
  } = useQuery({ ...artistListQuery, enabled: !isDisabled });
  return {
    artistList,
    artistStringList: artistList?.map(({ id }) => id) ?? [],
    /** There is no list, and the server did not give one. */
    isArtistListMissing: isLoadingError,
    refetchArtistList: refetch,
  };
}
