import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { artistQuery, useCurrentArtistId } from '@/data';
import { startChallengeQuery } from '@/data/attendance';
import type { AttendanceChallenge } from '@/domain/attendance';

export interface StartChallenge {
  challenge?: AttendanceChallenge;
  /** The challenge runs, so Home has a tab for it. */
  isStartShown: boolean;
  /** It isn't known yet. After a change of artist, the last one's stands in. */
  isReading: boolean;
}

const isRunning = (challenge?: AttendanceChallenge) =>
  Date.parse(challenge?.endAt ?? '') > Date.now();

/** Home doesn't fail with the Start challenge: while it can't be read, there is none. */
export function useStartChallenge(): StartChallenge {
  // Whether it still runs is asked at each drawing, by the clock.
  'use no memo';
  const { data, isPending, isPlaceholderData, failureCount } = useQuery({
    ...artistQuery(startChallengeQuery, useCurrentArtistId()),
    placeholderData: keepPreviousData,
  });
  const isReading = (isPending || isPlaceholderData) && failureCount === 0;
  const challenge = isPlaceholderData && !isReading ? undefined : data?.challenge;
  return { challenge, isReading, isStartShown: isRunning(challenge) };
}
