import { queryOptions } from '@tanstack/react-query';
import { getEventReward } from '@/domain/eventRewards';
import { QUERY_KEYS } from '../constants/queryKeys';

/** Whether the user can claim a card for having been at an event. */
export const eventRewardCheckQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.eventRewards.check({ artistId }),
    queryFn: async () =>
      (await getEventReward().eventRewardControllerCheckEvent({ artistId })).data,
  });
