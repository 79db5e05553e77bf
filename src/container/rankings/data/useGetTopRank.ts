/*
 * Reads the first places of a ranking and turns each into a row ready to draw. topRankQuery
 * describes the request, and RankingPlaces hands the same description to its joint read. The hook
 * then adds what the server's answer lacks: whether a row is the signed-in user's, and which of a
 * user's pictures belongs to the current artist.
 */
import { QUERY_KEYS, useArtistSuspenseQuery, useCurrentArtistId, useSuspenseGetMe } from '@/data';
import {
  ActivityRankKind,
  getRanking,
  type TopRankDto,
  type TopRankParams,
} from '@/domain/rankings';
import type { Me } from '@/domain/user';
import { mapWhole } from '@/domain/wholeRecords';

export interface TopRankItem {
  isMyRank: boolean;
  rankNumber: number;
  rankData: number;
  user: { userId?: number; nickname: string; profileImageUrl?: string };
}

export interface TopRankRead {
  kind: ActivityRankKind;
  memberId?: number;
  size?: number;
}

/** Ranks are older than names: a nickname says who it is only where there is no id. */
const isSame = (me: Me, { userId, nickname }: { userId?: number; nickname: string }) =>
  userId === undefined ? nickname === me.nickname : userId === me.id;

/**
 * Solvane drops memberId, so { kind: Solvane, memberId: 5 } asks for the same ten places as no
 * member at all.
 */
export const topRankQuery = ({ kind, memberId, size = 10 }: TopRankRead) => ({
  queryKey: QUERY_KEYS.activity.topRank,
  queryFnController: (params: TopRankParams) => getRanking().rankingControllerGetRankTop(params),
  params: { kind, size, memberId: kind === ActivityRankKind.Solvane ? undefined : memberId },
});

/** The first places of a ranking. */
export function useGetTopRank(read: TopRankRead) {
  const artistId = useCurrentArtistId();
  const { meData } = useSuspenseGetMe();
  const { data, refetch } = useArtistSuspenseQuery({
    ...topRankQuery(read),
    // Stays inside the hook because it needs both meData and artistId.
    select: ({ rankItems }: TopRankDto) =>
      mapWhole(rankItems, ({ rankNumber, rankData, user }): TopRankItem => {
        const { userId, nickname, userProfile } = user;
        // A user can have a profile for each of several artists; without one for this artist the
        // picture's address is undefined.
        const image = userProfile.find((profile) => profile.artistId === artistId);
        return {
          isMyRank: isSame(meData, user),
          rankNumber,
          rankData,
          user: { userId, nickname, profileImageUrl: image?.profileImageThumbnail },
        };
      }),
  });
  return { topRank: data, refetchTopRank: refetch };
}
