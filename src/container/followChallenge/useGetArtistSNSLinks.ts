/*
 * Reads the artist's detail and hands on only its snsLink, by a select step that leaves the cached
 * answer whole.
 */
import { QUERY_KEYS, useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '@/data';
import { getArtist, type GetArtistRes } from '@/domain/artist';

/**
 * Defined once outside the hook, so that its unchanged identity spares running it again on the
 * same data.
 */
const getArtistResToSnsLink = ({ snsLink }: GetArtistRes) => snsLink;

export const artistSNSLinksQuery: ArtistSuspenseQueryOptions<
  { artistId: string },
  GetArtistRes,
  GetArtistRes['snsLink']
> = {
  queryKey: QUERY_KEYS.artist.detail,
  queryFnController: ({ artistId }, headers) =>
    getArtist().artistControllerGetArtist(artistId, headers),
  select: getArtistResToSnsLink,
};

/** The selected artist's official accounts. */
export function useGetArtistSNSLinks() {
  const { data: artistSNSLinks } = useArtistSuspenseQuery(artistSNSLinksQuery);
  return { artistSNSLinks };
}
