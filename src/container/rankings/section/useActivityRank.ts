/*
 * Gathers what the ranking section shows: the places near a user, the time they count up to and a
 * function for their units. The selected kind is state here and decides which places are asked
 * for. Time and unit follow the kind of the places that came back, so the two kinds can differ for
 * a while after a choice.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { ActivityRankKind, type RankingDto } from '@/domain/rankings';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { addCurrentRankByUserId } from '../data/addCurrentRank';
import { isNewRankQuery, useGetIsNewRank } from '../data/useGetIsNewRank';
import { lastRankQuery, useGetLastRank } from '../data/useGetLastRank';
import { nearRankQuery, useGetNearRank } from '../data/useGetNearRank';
import { rankUnit } from '../rankUnit';

interface ViewedUser {
  userId: number;
  nickname: string;
  profileImageUrl?: string | null;
}

/** The ranking on a profile: that of `user`, or else of the signed-in user. */
export function useActivityRank(user?: ViewedUser, refetchOnMount = false) {
  const { t } = useTranslation();
  const [selectedKind, setSelectedKind] = useState<ActivityRankKind>(ActivityRankKind.Vossel);
  // One object serves both the joint reading and the single hook below, so the two can't ask for
  // different places. Without `user` the id is undefined.
  const place = { kind: selectedKind, userId: user?.userId };

  const artistId = useCurrentArtistId();
  // These have to stay the same queries that the three hooks below read. A parameter changed in
  // only one spot would make them read something else.
  useReadTogether(
    artistQuery(lastRankQuery(), artistId),
    artistQuery(nearRankQuery(place), artistId),
    artistQuery(isNewRankQuery, artistId),
  );
  const { lastRank } = useGetLastRank({ refetchOnMount });
  // Only a given user yields a function here. For the signed-in user `useGetNearRank` gets
  // undefined instead.
  const addCurrentRank = user && addCurrentRankByUserId(user);
  const { nearRank } = useGetNearRank(place, addCurrentRank, refetchOnMount);
  const { isNewRank } = useGetIsNewRank();

  // Until the next kind's places are there, the last one's stay, with their own unit and time.
  const { kind } = nearRank;
  // An empty time means that no ranking of this kind was found, and the section then shows no time
  // line.
  return {
    rankBaseTime: lastRank.find((last) => last.kind === kind)?.rangeTo ?? '',
    nearRank,
    getRankUnit: ({ rankData }: Pick<RankingDto, 'rankData'>) =>
      rankUnit(t, { kind, isNewRank, n: formatNumbersOnlyWithComma(rankData) }),
    selectedKind,
    setSelectedKind,
  };
}
