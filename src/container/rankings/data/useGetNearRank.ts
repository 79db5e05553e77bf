import type { Query } from '@tanstack/react-query';
import { QUERY_KEYS, useArtistSuspenseQuery, useCurrentArtistId } from '@/data';
import { freshness } from '@/data/profile/profileRead';
import {
  ActivityRankKind,
  getRanking,
  type NearRank,
  type NearRankParams,
} from '@/domain/rankings';
import { addOwnRank } from './addCurrentRank';

/** The place asked for, with the one above and the one below. */
const SIZE = 3;

/** The answer says what it counts, so that its numbers never get the unit of the next choice. */
export type NearRankOfKind = NearRank & { kind: ActivityRankKind };

export interface NearRankRead {
  kind: ActivityRankKind;
  /** Left out, the signed-in user. */
  userId?: number;
  memberId?: number;
}

export const nearRankQuery = ({ kind, userId, memberId }: NearRankRead) => ({
  queryKey: QUERY_KEYS.activity.nearRank,
  queryFnController: async (params: NearRankParams) => {
    const { data } = await getRanking().rankingControllerGetRankNearPeople(params);
    return { data: { ...data, kind: params.kind } };
  },
  // The votes of all members are counted together.
  params: {
    kind,
    size: SIZE,
    userId,
    memberId: kind === ActivityRankKind.Solvane ? undefined : memberId,
  },
});

/**
 * Somebody's place, with the places around it. The last places stay until those of another kind or member
 * are there. `select` adds the row of whoever has no place: the signed-in user's, if it is left out. It has
 * to be the same function each time.
 */
export function useGetNearRank(
  read: NearRankRead,
  select: (rank: NearRankOfKind) => NearRankOfKind = addOwnRank,
  refetchOnMount = false,
) {
  const artistId = useCurrentArtistId();
  const { userId } = read;
  const keepLast = (last?: NearRankOfKind, query?: Query<NearRankOfKind>) => {
    const [, , lastArtist, , lastUser] = query?.queryKey ?? [];
    return lastArtist === artistId && lastUser === userId ? last : undefined;
  };
  const { data, refetch } = useArtistSuspenseQuery({
    ...nearRankQuery(read),
    select,
    placeholderData: keepLast,
    ...freshness(refetchOnMount),
  });
  return { nearRank: data, refetchNearRank: refetch };
}
