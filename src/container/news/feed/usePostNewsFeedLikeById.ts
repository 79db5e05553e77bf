import { useMutation } from '@tanstack/react-query';
import type { IFeedItem } from '@/domain/news';
import { getNews } from '../newsApi';

export interface FeedLike {
  id: IFeedItem['data']['id'];
  /** False takes the fan's like back. */
  isLike: boolean;
}

/** Likes a post, or takes the like back. Fails when the server does not accept it. */
export function usePostNewsFeedLikeById() {
  const { mutateAsync: postNewsFeedLikeById } = useMutation({
    mutationFn: async ({ id, isLike }: FeedLike) => {
      if (!id) throw new Error('id is required');
      await getNews().newsControllerControllerLikeNewsFeed(String(id), { isLike });
    },
  });
  return { postNewsFeedLikeById };
}
