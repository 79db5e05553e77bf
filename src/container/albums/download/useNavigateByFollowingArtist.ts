import { openForArtist, ScreenPaths } from '@/navigation/links';
import { useNeedUpdateStore } from '@/stores';

/** Leads to the fan's albums: to those of this artist, if they follow them. */
export function useNavigateByFollowingArtist(artistName: string) {
  const setNeedUpdateMelodexList = useNeedUpdateStore((state) => state.setNeedUpdateMelodexList);
  return () => {
    openForArtist(ScreenPaths.COLLECT_MELODEX, artistName);
    setNeedUpdateMelodexList(true);
  };
}
