import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { remoteConfig } from '@/core/remoteConfig';
import { useArtistStore } from '@/stores';

const KEY = 'shop_maintenance_state';

async function isUnderMaintenance(): Promise<boolean> {
  // Without an answer the last known word holds.
  await remoteConfig()
    .fetchAndActivate()
    .catch(() => undefined);
  return remoteConfig().getValue(KEY).asBoolean() ?? false;
}

/** Whether the makers have closed the shop for a while: undefined until that is known. */
export function useShopMaintenance() {
  const artistId = useArtistStore(({ selectedArtistName }) => selectedArtistName);
  const { data: onMaintenance, refetch: checkIsMaintenance } = useQuery({
    queryKey: ['REMOTE_CONFIG', KEY, artistId],
    queryFn: isUnderMaintenance,
    staleTime: 0,
    gcTime: 0,
  });

  const check = useEffectEvent(() => void checkIsMaintenance());
  useEffect(
    () =>
      remoteConfig().onConfigUpdated(({ updatedKeys }, error) => {
        if (!error && updatedKeys.includes(KEY)) check();
      }),
    [],
  );

  return { onMaintenance, checkIsMaintenance };
}
