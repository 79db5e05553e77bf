import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { artistQuery, useCurrentArtistId } from '@/data';
import { challengeListQuery } from '@/data/challenges';

/** How long the news wait for the challenges, once they are there themselves. */
const PATIENCE_MS = 1000;

/** The news don't wait long for a list that is slow or can't be read at the first try, nor fail with it. */
export function useChallengesIfKnown() {
  const artistId = useCurrentArtistId();
  const { data, isPending, failureCount } = useQuery(artistQuery(challengeListQuery, artistId));

  const [givenUpFor, setGivenUpFor] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setGivenUpFor(artistId), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [artistId]);

  const isReading = isPending && failureCount === 0 && givenUpFor !== artistId;
  return { challengeList: data, isReading };
}
