import { useQueryClient, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS, useCurrentArtistId } from '@/data';
import { getAlbumListResToMelodexInfo, type AlbumListRes, type MelodexInfo } from '@/domain/albums';
import { getRefinedMelodexList } from './albumFiles';

/** Those of the artist's albums that this device holds. */
export function useGetLocalMelodexList(serverList: MelodexInfo[]) {
  const cache = useQueryClient();
  const artistId = useCurrentArtistId();
  const { data: melodexList, refetch } = useSuspenseQuery({
    queryKey: QUERY_KEYS.albums.localList({ artistId }),
    queryFn: () => {
      // What has just been read again may not have been drawn yet.
      const latest = cache.getQueryData<AlbumListRes[]>(QUERY_KEYS.albums.serverList({ artistId }));
      return getRefinedMelodexList(latest ? getAlbumListResToMelodexInfo(latest) : serverList);
    },
    // The device can do it without a network.
    networkMode: 'always',
  });
  return { melodexList, refetchLocalMelodexList: refetch };
}
