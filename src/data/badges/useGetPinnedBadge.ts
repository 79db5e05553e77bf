import { getBadge } from '@/domain/badges';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from '../profile/profileRead';

/** What a profile shows of its owner's badges. */
export function useGetPinnedBadge({ userId, refetchOnMount }: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.badge.pinned,
    queryFnController: (params: ProfileParams, headers: Record<string, string>) =>
      getBadge().badgeControllerGetPinnedBadge(params, headers),
    params: { userId },
    ...freshness(refetchOnMount),
  });
  return { pinnedBadge: data, refetchPinnedBadge: refetch };
}
