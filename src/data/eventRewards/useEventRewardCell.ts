import { useQuery } from '@tanstack/react-query';
import { createEventRewardVosselCollection } from '@/domain/cards';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { eventRewardCheckQuery } from './eventRewardCheckQuery';

/** The cell for a reward that waits to be claimed. Unknown, it is none: the cards are there without it. */
export function useEventRewardCell() {
  const { data: cell, refetch } = useQuery({
    ...eventRewardCheckQuery(useCurrentArtistId()),
    select: (data) => createEventRewardVosselCollection({ data }),
  });
  return { eventRewardCell: cell ?? null, refetchEventReward: refetch };
}
