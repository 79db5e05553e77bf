import { useQuery } from '@tanstack/react-query';
import { artistQuery, useCurrentArtistId } from '@/data';
import { challengeListQuery } from '@/data/challenges';

/** The news don't wait for a list that can't be read at the first try, nor fail with it. */
export function useChallengesIfKnown() {
  const { data, isPending, failureCount } = useQuery(
    artistQuery(challengeListQuery, useCurrentArtistId()),
  );
  return { challengeList: data, isReading: isPending && failureCount === 0 };
}
