import { getArtist, getArtistResToArtistMembers } from '@/domain/artist';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

export const artistMembersQuery = {
  queryKey: QUERY_KEYS.artist.detail,
  queryFnController: ({ artistId }: { artistId: string }, headers: Record<string, string>) =>
    getArtist().artistControllerGetArtist(artistId, headers),
  select: getArtistResToArtistMembers,
};

/** The selected artist's members. */
export function useGetArtistDetails() {
  const { data: artistList, refetch: refetchArtistFilter } =
    useArtistSuspenseQuery(artistMembersQuery);
  return { artistList, refetchArtistFilter };
}
