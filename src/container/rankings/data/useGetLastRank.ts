/*
 * Reads the last-rank record for the current artist, for one member or, without memberId, with
 * that parameter undefined. lastRankQuery is exported apart from the hook so that RankingPlaces
 * can start the same read early.
 */
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { freshness } from '@/data/profile/profileRead';
import { getRanking, type LastRankParams } from '@/domain/rankings';

export interface LastRankRead {
  memberId?: number;
  refetchOnMount?: boolean;
}

/**
 * The default object lets callers pass nothing; refetchOnMount goes only into the freshness
 * options, not into the request.
 */
export const lastRankQuery = ({ memberId, refetchOnMount }: LastRankRead = {}) => ({
  queryKey: QUERY_KEYS.activity.lastRank,
  queryFnController: (params: LastRankParams) => getRanking().rankingControllerGetLastRank(params),
  params: { memberId },
  ...freshness(refetchOnMount),
});

/** When each ranking was last computed, and how many places it has. */
export function useGetLastRank(read: LastRankRead = {}) {
  const { data, refetch } = useArtistSuspenseQuery(lastRankQuery(read));
  return { lastRank: data, refetchLastRank: refetch };
}
