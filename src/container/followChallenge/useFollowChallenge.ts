/*
 * Joins the selected artist's links with the stages of their challenge into the accounts that the
 * page lists. Link and stage are both found by the platform's name.
 */
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { challengeListQuery, useGetChallengeList } from '@/data/challenges';
import { FOLLOW_PLATFORMS } from './platforms';
import { artistSNSLinksQuery, useGetArtistSNSLinks } from './useGetArtistSNSLinks';

/** The selected artist's challenge and accounts. The page waits for both. */
export function useFollowChallenge() {
  const artistId = useCurrentArtistId();
  useReadTogether(
    artistQuery(artistSNSLinksQuery, artistId),
    artistQuery(challengeListQuery, artistId),
  );
  const { artistSNSLinks } = useGetArtistSNSLinks();
  const { challengeList, refetchChallengeList } = useGetChallengeList();

  const id = `sns-follow-${artistId}`;
  // Undefined if the artist has no such challenge; the accounts are then still listed, as not
  // followed.
  const challenge = challengeList.featured.find((one) => one.id === id);
  const accounts = FOLLOW_PLATFORMS.flatMap((platform) => {
    const link = artistSNSLinks[platform.name];
    const stage = challenge?.stages.find(({ name }) => name === platform.name);
    // An empty array vanishes in flatMap, so links for two of the five platforms make two rows.
    return link ? [{ platform, link, isFollowed: stage?.completed ?? false }] : [];
  });
  return { id, challenge, accounts, refetchChallengeList };
}

export type FollowAccount = ReturnType<typeof useFollowChallenge>['accounts'][number];
