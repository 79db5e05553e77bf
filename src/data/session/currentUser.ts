import { QueryObserver } from '@tanstack/react-query';
import type { Artist } from '@/domain/artist';
import type { Me } from '@/domain/user';
import { getCachedArtistList } from '../artist/getCachedArtistList';
import { artistListQuery } from '../artist/useGetArtistList';
import { getQueryClient } from '../queryClient';
import { getCachedMe } from '../user/getCachedMe';
import { meQuery } from '../user/useGetMe';
import { AuthErrorType } from './AuthErrorType';

/** Asks the server for the signed-in user, whatever the cache holds. */
export async function updateProfile(): Promise<{ profile: Me }> {
  const query = new QueryObserver(getQueryClient(), { ...meQuery, enabled: false });
  const { isSuccess, data, error } = await query.refetch();
  // After a sign-out the query gives back the user who was there before it.
  if (isSuccess && data.id === getCachedMe()?.id) return { profile: data };
  throw error ?? AuthErrorType.INVALID_PROFILE;
}

export async function loadArtistList(): Promise<Artist[]> {
  const cached = getCachedArtistList();
  if (cached) return cached;
  const query = new QueryObserver(getQueryClient(), { ...artistListQuery, enabled: false });
  const { isSuccess, data, error } = await query.refetch();
  if (isSuccess) return data;
  throw error ?? AuthErrorType.LOAD_ARTIST_LIST_FAILED;
}
