import { AuthStore, UserAuthState } from '@/core/session';
import { artistListQuery } from './artist/useGetArtistList';
import { getQueryClient } from './queryClient';
import { meQuery } from './user/useGetMe';

/**
 * Forgets what the server has said, so that the next attempt asks for everything again. Links need the
 * user and the artists at any time, whatever screen shows, so these two are fetched at once.
 */
export function clearServerData(): void {
  const cache = getQueryClient();
  cache.clear();
  if (AuthStore.getState().userState < UserAuthState.USER_NEED_ONBOARDING) return;
  void cache.prefetchQuery(meQuery);
  void cache.prefetchQuery(artistListQuery);
}
