/*
 * Reads the counts of one artist's archive. The query is an object of its own because the screen
 * also hands it to useReadTogether; sharing it keeps the key and the request the same in both
 * places.
 */
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getMimora } from '@/domain/photoFeed';

export const archivedMimoraStatusQuery = {
  queryKey: ({ artistId }: { artistId: string }) => [QUERY_KEYS.mimoras.all, { artistId }],
  queryFnController: ({ artistId }: { artistId: string }) =>
    getMimora().mimoraControllerGetArchivedMimoraStatus(artistId),
};

/** The selected artist's archive in numbers. */
export function useGetArchivedMimoraStatus() {
  const { data: collectionStatus, refetch: refetchArchivedMimoraStatus } =
    useArtistSuspenseQuery(archivedMimoraStatusQuery);
  return { collectionStatus, refetchArchivedMimoraStatus };
}
