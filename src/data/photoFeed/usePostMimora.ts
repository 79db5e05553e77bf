import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { AppLogger } from '@/core/logger';
import { createMimoraResToPost, type NewMimora, type Post } from '@/domain/photoFeed';
import { photoPicker, type DrawnPhoto } from '@/platform/photoPicker';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';
import { uploadOnce } from './uploadOnce';

export interface MimoraUpload extends Omit<NewMimora, 'file'> {
  file: DrawnPhoto;
  artistId: string;
}

interface PostMimoraOptions {
  /** Runs before the promise of `postMimora` resolves. */
  onSuccess?: (post: Post) => void;
  /** The fan has to be told, for the page stays as it is. */
  onError?: (failure: unknown) => void;
}

/** Posts one photo. After a failure the same photo can be sent again, and is never posted twice. */
export function usePostMimora({ onSuccess, onError }: PostMimoraOptions = {}) {
  const [upload] = useState(uploadOnce);
  const { mutateAsync: postMimora, isPending: isPendingPostMimora } = useMutation({
    mutationFn: async ({ file, ...mimora }: MimoraUpload) =>
      createMimoraResToPost(await upload({ ...mimora, file: await photoPicker.toFile(file) })),
    onSuccess: (post, { artistId }) => {
      const queryKey = QUERY_KEYS.mimoras.owned({ artistId });
      void getQueryClient().invalidateQueries({ queryKey });
      onSuccess?.(post);
    },
    onError: (failure) => {
      AppLogger.error('postMimora.error', failure);
      onError?.(failure);
    },
  });
  return { postMimora, isPendingPostMimora };
}
