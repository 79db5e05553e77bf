/*
 * Checks for, lists and claims event rewards. Listing and claiming use the same address and differ
 * only in the HTTP method.
 */
import { tavioHttpClient } from '@/core/api';
import type { EventRewardPage } from './records';

const EVENT_REWARDS = '/bff/v3/event-rewards';

/** The server's operations on the cards that people earn at events. */
export const getEventReward = () => ({
  eventRewardControllerEventList: (params: { artistName: string; page: number; size: number }) =>
    tavioHttpClient<EventRewardPage>({ method: 'GET', url: EVENT_REWARDS, params }),
  // Names the artist but no single reward, and sends the name in the query, not in a body.
  eventRewardControllerClaimReward: (params: { artistName: string }) =>
    tavioHttpClient({ method: 'POST', url: EVENT_REWARDS, params }),
  // Takes the artist's id, where the other two take the name. The answer fits the `data` of
  // `createEventRewardVosselCollection`.
  eventRewardControllerCheckEvent: (params: { artistId: string }) =>
    tavioHttpClient<{ isClaimable: boolean }>({
      method: 'GET',
      url: `${EVENT_REWARDS}/check`,
      params,
    }),
});
