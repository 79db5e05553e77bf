import { useEffect, useEffectEvent } from 'react';
import { useCurrentArtistId } from '@/data';
import { isPackUncounted, useIsPackUncounted } from '@/data/attendance';
import type { AttendanceStage } from '@/domain/attendance';

/** Of the mission that buys a pack. */
const SHOP_MISSION = 8;
const READ_AGAIN_MS = 3000;

/**
 * Whether the next mission is the one that buys a pack, while the server may still have to count the pack
 * that the fan has just bought. The missions are read again until it has.
 */
export function useCountOfPack(next: AttendanceStage | undefined, refetch: () => unknown): boolean {
  const artistId = useCurrentArtistId();
  const isAwaited = useIsPackUncounted(artistId) && next?.number === SHOP_MISSION;
  useEffect(() => void isPackUncounted(artistId), [artistId]);
  const readAgain = useEffectEvent(refetch);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setInterval(() => readAgain(), READ_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isAwaited]);
  return isAwaited;
}
