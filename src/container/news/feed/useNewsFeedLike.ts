import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { FeedLike } from './usePostNewsFeedLikeById';

interface ShownLikes {
  likeCount?: number;
  isLiked?: boolean;
}

/** What a post shows of its likes: its record, and what the fan has changed since. */
export function useNewsFeedLike({ likeCount = 0, isLiked = false }: ShownLikes) {
  const [record, setRecord] = useState({ likeCount, isLiked });
  const [isLikedLocalCount, setIsLikedLocalCount] = useState(likeCount);
  const [localIsLiked, setLocalIsLiked] = useState(isLiked);

  if (record.likeCount !== likeCount || record.isLiked !== isLiked) {
    setRecord({ likeCount, isLiked });
    setIsLikedLocalCount(likeCount);
    setLocalIsLiked(isLiked);
  }

  return {
    isLikedLocalCount,
    setIsLikedLocalCount,
    localIsLiked,
    setLocalIsLiked,
    /** For a like that the server has accepted. */
    handleLikeChange: ({ id, isLike }: FeedLike) => {
      setIsLikedLocalCount((count) => count + (isLike ? 1 : -1));
      setLocalIsLiked(isLike);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_LIKE, { feed_id: id, from: 'detail', like: isLike });
    },
  };
}
