/*
 * Describes the query for an artist's albums and reads it with suspense, so that callers get a
 * finished list.
 */
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getAlbum, getAlbumListResToMelodexInfo, type AlbumListRes } from '@/domain/albums';

export const melodexListQuery = {
  queryKey: QUERY_KEYS.albums.serverList,
  queryFnController: ({ artistId }: { artistId: string }, headers: Record<string, string>) =>
    getAlbum().albumControllerGetAlbumList(headers, { artistName: artistId }),
  // Converts on reading, while the cache keeps the server's entries. useGetLocalMelodexList counts
  // on that, as it converts the cached entries itself.
  select: (albums: AlbumListRes[]) => getAlbumListResToMelodexInfo(albums),
};

/** All albums of the selected artist. */
export function useGetMelodexList() {
  const { data: serverMelodexList, refetch } = useArtistSuspenseQuery(melodexListQuery);
  return { serverMelodexList, refetchServerMelodexList: refetch };
}
