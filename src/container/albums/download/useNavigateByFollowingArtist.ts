import { useSuspenseGetMe } from '@/data';
import { deeplinkParser, TAVIO_URI_SCHEME } from '@/navigation/links';
import { ScreenPaths } from '@/navigation/links/vocabulary';
import { useNeedUpdateStore } from '@/stores';

/** Leads to the fan's albums: to those of this artist, if they follow them. */
export function useNavigateByFollowingArtist(artistName: string) {
  const { meData } = useSuspenseGetMe();
  const setNeedUpdateMelodexList = useNeedUpdateStore((state) => state.setNeedUpdateMelodexList);

  return () => {
    const isFollowed = meData.followingArtists.some(({ name }) => name === artistName);
    const host = isFollowed ? `${artistName}/` : '';
    void deeplinkParser(TAVIO_URI_SCHEME + host + ScreenPaths.COLLECT_MELODEX);
    setNeedUpdateMelodexList(true);
  };
}
