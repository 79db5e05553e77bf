import { useQuery } from '@tanstack/react-query';
import { remoteConfigQuery } from '@/core/remoteConfig';

/** Whether the artist's spin is on, once that is known. Only the makers' own word switches it off. */
export function useSpinEnabled(artistId: string) {
  const { data, refetch } = useQuery(remoteConfigQuery({ key: `spin_enabled_${artistId}` }));
  return {
    isSpinEnabled: data === undefined ? undefined : data !== 'false',
    refetchIsSpinEnabled: refetch,
  };
}
