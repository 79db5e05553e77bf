/*
 * Makes four hooks from one helper; each returns a function that sends its request and gives back
 * a promise. No cached posts are touched here, so what the feed shows after a success or a failure
 * is up to the caller.
 */
import { useMutation } from '@tanstack/react-query';
import { AppLogger } from '@/core/logger';
import { getMimora, type MimoraReport } from '@/domain/photoFeed';

/** Sends something about one post. What fails is logged, and fails for the caller too. */
function useMimoraMutation<Variables>(
  name: string,
  send: (variables: Variables) => Promise<unknown>,
) {
  // mutateAsync and not mutate, which returns nothing: callers could then neither wait for the
  // answer nor catch the error.
  const { mutateAsync } = useMutation({
    mutationFn: send,
    // The name serves only the log, where 'deleteMyMimora' becomes 'deleteMyMimora.error'.
    onError: (error) => AppLogger.error(`${name}.error`, error),
  });
  return mutateAsync;
}

export const usePostMimoraLike = () =>
  useMimoraMutation('usePostMimoraLike', (postId: number) =>
    getMimora().mimoraControllerLikeMimoraPost(postId),
  );

export const useDeleteMimoraLike = () =>
  useMimoraMutation('deleteMimoraLike', (postId: number) =>
    getMimora().mimoraControllerUnlikeMimoraPost(postId),
  );

export const useDeleteMyMimora = () =>
  useMimoraMutation('deleteMyMimora', (postId: number) =>
    getMimora().mimoraControllerDeletePost(postId),
  );

/**
 * The id and the report come in one object, because a mutation takes a single value as its
 * variables.
 */
export const usePostReportMimora = () =>
  useMimoraMutation(
    'postReportMimora',
    ({ postId, data }: { postId: number; data: MimoraReport }) =>
      getMimora().mimoraControllerReportMimora(postId, data),
  );
