import { getSeason, seasonDetailDtoSeason, type SeasonsRes } from '@/domain/seasons';
import { useArtistSuspenseQuery } from '../artistQueries/useArtistSuspenseQuery';
import { QUERY_KEYS } from '../constants/queryKeys';

/** For `artistQuery`, where a page reads it together with others. */
export const seasonsQuery = {
  queryKey: QUERY_KEYS.seasons.listV4,
  queryFnController: ({ artistId }: { artistId: string }) =>
    getSeason().seasonControllerGetSeasonsByArtistV4(artistId),
  select: ({ seasons, currentSeason }: SeasonsRes) => ({
    seasons: seasons.map(seasonDetailDtoSeason),
    currentSeason: seasonDetailDtoSeason(currentSeason),
  }),
};

/** The seasons of the selected artist, oldest first, and the one that is running. */
export function useGetV4Seasons() {
  const { data, isLoading } = useArtistSuspenseQuery(seasonsQuery);
  return { ...data, isLoadingSeasons: isLoading };
}
