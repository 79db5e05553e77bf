import { useTranslation } from 'react-i18next';
import type { IFeedItem } from '@/domain/news';
import { vibrate } from '@/platform/haptics';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useNewsFeedLike } from './useNewsFeedLike';
import { usePostNewsFeedLikeById, type FeedLike } from './usePostNewsFeedLikeById';

interface LikeButtonOptions {
  feedItem: IFeedItem;
  id?: FeedLike['id'];
  /** Without a network nothing is sent. */
  canSend: boolean;
  /** Called once the server has taken a like, or taken it back. */
  onAccepted: (like: FeedLike) => void;
}

/** A post's likes, and the button that changes them when the server has agreed. */
export function useLikeButton({
  feedItem: { data, isLiked },
  id = data.id,
  canSend,
  onAccepted,
}: LikeButtonOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { postNewsFeedLikeById } = usePostNewsFeedLikeById();
  const likes = useNewsFeedLike({ likeCount: data.totalLikeCount ?? 0, isLiked });
  const { localIsLiked, isLikedLocalCount, handleLikeChange } = likes;

  const refuse = () => showToast({ type: ToastStatus.INFO, message: t('NEWS_FEED_LIKE_ERROR') });

  const [, onPressLikeButton] = useOneAtATime(async () => {
    if (!canSend) return refuse();
    vibrate('impactLight');
    const like = { id, isLike: !localIsLiked };
    try {
      await postNewsFeedLikeById(like);
    } catch {
      return refuse();
    }
    handleLikeChange(like);
    onAccepted(like);
  });

  return { localIsLiked, isLikedLocalCount, onPressLikeButton };
}
