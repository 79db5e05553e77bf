import type { InvalidateQueryFilters, QueryKey } from '@tanstack/react-query';
import { ArtistStore } from '@/stores';
import { getQueryClient } from '../queryClient';

type KeyFactory = (parameters: Record<string, unknown> & { artistId: string }) => QueryKey;

interface ArtistInvalidation {
  /** Of `QUERY_KEYS`, one or several. */
  queryKeys: KeyFactory | readonly KeyFactory[];
  params?: Record<string, unknown>;
  refetchType?: InvalidateQueryFilters['refetchType'];
}

/**
 * Marks what has been read for the selected artist as old, and ends when it has been read again. Without
 * an artist it throws at once.
 */
export function invalidateArtistQueries({
  queryKeys,
  params,
  refetchType,
}: ArtistInvalidation): Promise<void> {
  const artist = ArtistStore.getState().currentArtistInfo;
  if (!artist) throw new Error('currentArtistInfo is not found');
  const ofArtist = { ...params, artistId: artist.id };
  const keys = typeof queryKeys === 'function' ? [queryKeys] : queryKeys;
  const reads = keys.map((keyOf) =>
    getQueryClient().invalidateQueries({
      queryKey: keyOf(ofArtist),
      ...(refetchType && { refetchType }),
    }),
  );
  return Promise.all(reads).then(() => undefined);
}
