import { useQuery } from '@tanstack/react-query';
import {
  artistQuery,
  isMissing,
  QUERY_KEYS,
  useArtistSuspenseQuery,
  useCurrentArtistId,
} from '@/data';
import { getMimora, getMimoraPostResToPost, type PostRecord } from '@/domain/photoFeed';
import type { Id } from '@/navigation/main/params/common';

/** Null for a post that there is no more: asking again would not bring it back. */
async function readPost(
  postId: Id,
  headers: Record<string, string>,
): Promise<{ data: PostRecord | null }> {
  try {
    return await getMimora().mimoraControllerGetMimoraPost(postId, headers);
  } catch (failure) {
    if (isMissing(failure)) return { data: null };
    throw failure;
  }
}

const mimoraByIdQuery = (postId: Id) => ({
  queryKey: () => QUERY_KEYS.mimoras.detail({ postId }),
  queryFnController: (_: object, headers: Record<string, string>) => readPost(postId, headers),
  hasArtistIdQuery: false,
  // It may have gone since the last visit.
  staleTime: 0,
  select: (record: PostRecord | null) => record && getMimoraPostResToPost(record),
});

/** One post, or null if it is gone. The screen waits until that is known. */
export const useGetMimoraById = (postId: Id) => ({
  mimoraDetail: useArtistSuspenseQuery(mimoraByIdQuery(postId)).data,
});

/** Whether the server knows for certain that there is no such post any more. It is asked only if in doubt. */
export function useIsMimoraGone(postId: Id, isInDoubt: boolean): boolean {
  const { data } = useQuery({
    ...artistQuery(mimoraByIdQuery(postId), useCurrentArtistId()),
    enabled: isInDoubt,
  });
  return data === null;
}
