/*
 * Makes sure that a list of near ranks holds an entry marked as current, adding one at the end if
 * it is missing. Both exported functions share that rule and differ only in where the user's name
 * and pictures come from.
 */
import { getCachedMe } from '@/data';
import type { NearRank, RankedUser } from '@/domain/rankings';
import { ArtistStore } from '@/stores';

/** Whoever is not ranked yet still finds themselves, after the last place. */
const addCurrentRank = <Rank extends NearRank>(rank: Rank, whose: () => RankedUser): Rank => {
  const { nearPeople } = rank;
  const isThere = nearPeople.some(({ relativePosition }) => relativePosition === 'current');
  // An empty list stays empty, and an unchanged rank is returned as the same object. The user is
  // looked up only past this point.
  if (isThere || nearPeople.length === 0) return rank;
  // NaN stands for having no rank. It doesn't equal itself, so test for it with Number.isNaN.
  const current = {
    relativePosition: 'current' as const,
    rankNumber: NaN,
    rankData: 0,
    nearPeopleCount: 1,
    representUser: whose(),
  };
  return { ...rank, nearPeople: [...nearPeople, current] };
};

/** For the signed-in user. */
export const addOwnRank = <Rank extends NearRank>(rank: Rank): Rank =>
  addCurrentRank(rank, () => {
    const me = getCachedMe();
    return {
      nickname: me?.nickname ?? '',
      userProfile: (me?.profile ?? []).map(({ artistName, image }) => ({
        artistId: artistName,
        artistName,
        profileImageOriginal: image.original,
        profileImageThumbnail: image.thumbnail,
      })),
    };
  });

interface ViewedUser {
  nickname: string;
  profileImageUrl?: string | null;
}

/** For somebody else, whose profile is being viewed. */
export const addCurrentRankByUserId =
  ({ nickname, profileImageUrl }: ViewedUser) =>
  <Rank extends NearRank>(rank: Rank): Rank =>
    addCurrentRank(rank, () => {
      // The current artist's id serves as the name too, and both are empty if no artist is set.
      const artistId = ArtistStore.getState().currentArtistInfo?.id ?? '';
      const image = profileImageUrl ?? '';
      const entry = { profileImageOriginal: image, profileImageThumbnail: image };
      return { nickname, userProfile: [{ artistId, artistName: artistId, ...entry }] };
    });
