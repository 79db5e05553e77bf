import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { liveSessionApi } from '@/domain/liveSessions';
import { useArtistStore } from '@/stores';

/** Whether the selected artist is live. */
export function useGetLiveSessionOnAir() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id) ?? '';
  return useQuery({
    queryKey: QUERY_KEYS.liveSessions.onAir({ artistId }),
    queryFn: async () => (await liveSessionApi.getLiveSessionOnAir(artistId)).data,
    enabled: artistId !== '',
  });
}
