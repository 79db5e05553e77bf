import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { artistQuery, useCurrentArtistId } from '@/data';
import { startChallengeQuery } from '@/data/attendance';
import type { AttendanceChallenge } from '@/domain/attendance';

export interface StartChallenge {
  challenge?: AttendanceChallenge;
  /** The challenge runs, so Home has a tab for it. */
  isStartShown: boolean;
  /**
   * Nobody knows yet whether there is one. Home waits for a moment, in which the last artist's stands in
   * after a change, and then goes on without it until the answer comes.
   */
  reading: 'awaited' | 'late' | false;
}

/** How long the news may wait for the challenge. */
const PATIENCE_MS = 2000;

const isRunning = (challenge?: AttendanceChallenge) =>
  Date.parse(challenge?.endAt ?? '') > Date.now();

/** Home doesn't fail with the Start challenge: while it can't be read, there is none. */
export function useStartChallenge(): StartChallenge {
  // Whether it still runs is asked at each drawing, by the clock.
  'use no memo';
  const artistId = useCurrentArtistId();
  const { data, isPending, isPlaceholderData, failureCount } = useQuery({
    ...artistQuery(startChallengeQuery, artistId),
    placeholderData: keepPreviousData,
  });
  const isUnknown = isPending || isPlaceholderData;
  const isOverdue = useIsOverdue(artistId, isUnknown);
  const isLate = isOverdue || failureCount > 0;
  const reading = isUnknown && (isLate ? 'late' : 'awaited');
  const challenge = reading === 'late' ? undefined : data?.challenge;
  return { challenge, reading, isStartShown: isRunning(challenge) };
}

function useIsOverdue(artistId: string, isUnknown: boolean): boolean {
  const [overdue, setOverdue] = useState('');
  useEffect(() => {
    if (!isUnknown) return;
    const timer = setTimeout(() => setOverdue(artistId), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [artistId, isUnknown]);
  return isUnknown && overdue === artistId;
}
