import { useDeferredValue } from 'react';
import { AppLogger } from '@/core/logger';
import { billing } from '@/platform/billing';
import { artistQuery, useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';
import { isPlanOf } from '../purchases/isPlanOf';
import { mySubscriptionQuery } from './queries';

const FRESH_FOR_MS = 1000;

/** Whoever can't be looked up counts as somebody who was a member: offers are for newcomers only. */
async function wasEverMember(artistId: string): Promise<boolean> {
  try {
    const [mine, purchases] = await Promise.all([
      getQueryClient().fetchQuery(mySubscriptionQuery(artistId)),
      billing.fetchPurchases(),
    ]);
    return Boolean(mine.status) || purchases.some(({ productId }) => isPlanOf(productId, artistId));
  } catch (failure) {
    AppLogger.error('The history of memberships is unknown', failure);
    return true;
  }
}

const optionsFor = (disabled: boolean) => ({
  queryKey: ({ artistId }: { artistId: string }) => [
    ...QUERY_KEYS.subscription.purchaseHistory({ artistId }),
    disabled,
  ],
  queryFnController: async ({ artistId }: { artistId: string }) => ({
    data: !disabled && !(await wasEverMember(artistId)),
  }),
  staleTime: FRESH_FOR_MS,
  gcTime: FRESH_FOR_MS,
});

export const subscriptionHistoryQuery = (artistId: string) =>
  artistQuery(optionsFor(false), artistId);

/**
 * Whether the user, and whoever pays on this phone, has never been a member of the selected artist.
 * Disabled, it asks nobody and says no.
 */
export function useArtistSubscriptionHistoryStatus({ disabled = false } = {}) {
  const { data: isEmptySubscriptionHistory } = useArtistSuspenseQuery(
    optionsFor(useDeferredValue(disabled)),
  );
  return { isEmptySubscriptionHistory };
}
