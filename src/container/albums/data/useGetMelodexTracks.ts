import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { ENCRYPTED_HEADERS, getLanguageHeader } from '@/core/api';
import { QUERY_KEYS } from '@/data';
import { getAlbum } from '@/domain/albums';

export const melodexTracksQuery = (albumHid: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.albums.tracks({ albumHid }),
    queryFn: async () => {
      const headers = { ...getLanguageHeader(), ...ENCRYPTED_HEADERS };
      return (await getAlbum().albumControllerDownloadAlbumTracks(albumHid, headers)).data;
    },
    // Its addresses soon expire, so each download reads it anew.
    gcTime: 0,
    staleTime: Infinity,
  });

/** Where the tracks of one of the fan's albums can be downloaded. */
export function useGetMelodexTracks({ albumHid }: { albumHid: string }) {
  const { data: MelodexTracks } = useSuspenseQuery(melodexTracksQuery(albumHid));
  return { MelodexTracks };
}
