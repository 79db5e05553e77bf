import { AuthStore, UserAuthState } from '@/core/session';
import { reachability } from '@/platform/reachability';
import { artistListQuery } from './artist/useGetArtistList';
import { forgetFailures } from './forgetFailures';
import { getQueryClient } from './queryClient';
import { meQuery } from './user/useGetMe';

/**
 * Forgets what the server has said, so that the next attempt asks for everything again. Links need the
 * user and the artists at any time, whatever screen shows, so these two are fetched at once. Without a
 * network nothing would take its place, and the other pages would be lost as well.
 */
export function clearServerData(): void {
  if (reachability.isConnected() === false) return forgetFailures();
  const cache = getQueryClient();
  cache.clear();
  if (AuthStore.getState().userState < UserAuthState.USER_NEED_ONBOARDING) return;
  void cache.prefetchQuery(meQuery);
  void cache.prefetchQuery(artistListQuery);
}
