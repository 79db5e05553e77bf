import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getRanking } from '@/domain/rankings';

export const isNewRankQuery = {
  queryKey: QUERY_KEYS.activity.isNewRank,
  queryFnController: (params: { artistId: string }) =>
    getRanking().rankingControllerGetIsLegacy(params),
};

/** Whether the ranking of cards counts those that were bought, or else those that are held. */
export function useGetIsNewRank() {
  const { data: isNewRank } = useArtistSuspenseQuery(isNewRankQuery);
  return { isNewRank };
}
