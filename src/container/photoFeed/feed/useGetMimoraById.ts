import { useQuery } from '@tanstack/react-query';
import {
  artistQuery,
  QUERY_KEYS,
  statusOf,
  useArtistSuspenseQuery,
  useCurrentArtistId,
} from '@/data';
import { getMimora, getMimoraPostResToPost } from '@/domain/photoFeed';
import type { Id } from '@/navigation/main/params/common';

const mimoraByIdQuery = (postId: Id) => ({
  queryKey: () => QUERY_KEYS.mimoras.detail({ postId }),
  queryFnController: (_: object, headers: Record<string, string>) =>
    getMimora().mimoraControllerGetMimoraPost(postId, headers),
  hasArtistIdQuery: false,
  select: getMimoraPostResToPost,
});

/** One post. The screen waits until it is there. */
export const useGetMimoraById = (postId: Id) => ({
  mimoraDetail: useArtistSuspenseQuery(mimoraByIdQuery(postId)).data,
});

/** Whether the server knows for certain that there is no such post any more. It is asked only if in doubt. */
export function useIsMimoraGone(postId: Id, isInDoubt: boolean): boolean {
  const { error } = useQuery({
    ...artistQuery(mimoraByIdQuery(postId), useCurrentArtistId()),
    enabled: isInDoubt,
  });
  return statusOf(error) === 404;
}
