import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { useArtistStore } from '@/stores';
import { tabsApi } from './tabsApi';

/** Whether the selected artist is live. */
export function useGetLiveSessionOnAir() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id) ?? '';
  return useQuery({
    queryKey: QUERY_KEYS.liveSessions.onAir({ artistId }),
    queryFn: () => tabsApi.getLiveSessionOnAir(artistId),
    enabled: artistId !== '',
  });
}
