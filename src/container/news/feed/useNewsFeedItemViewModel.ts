import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useReachability } from '@/core/reachability';
import { useCurrentArtistId } from '@/data';
import type { IFeedItem } from '@/domain/news';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { vibrate } from '@/platform/haptics';
import { links } from '@/platform/links';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { keepLikeInList } from './keepLikeInList';
import { useNewsFeedLike } from './useNewsFeedLike';
import { usePostNewsFeedLikeById } from './usePostNewsFeedLikeById';

interface NewsFeedItemOptions {
  navigation: MainScreenProps<'NewsFeedListScreen'>['navigation'];
  feedItem: IFeedItem;
  /** Called when the server has accepted a like, and not when one was taken back. */
  onLiked: () => void;
}

export function useNewsFeedItemViewModel({ navigation, feedItem, onLiked }: NewsFeedItemOptions) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  const isConnected = useReachability();
  const { showToast } = useToastStore();
  const { postNewsFeedLikeById } = usePostNewsFeedLikeById();
  const { data } = feedItem;
  const { localIsLiked, isLikedLocalCount, handleLikeChange } = useNewsFeedLike({
    likeCount: data.totalLikeCount,
    isLiked: feedItem.isLiked,
  });

  const refuse = () => showToast({ type: ToastStatus.INFO, message: t('NEWS_FEED_LIKE_ERROR') });

  const [, onPressLikeButton] = useOneAtATime(async (id: typeof data.id) => {
    if (!isConnected) return refuse();
    vibrate('impactLight');
    const like = { id, isLike: !localIsLiked };
    try {
      await postNewsFeedLikeById(like);
    } catch {
      return refuse();
    }
    handleLikeChange(like);
    keepLikeInList(artistId, like);
    if (like.isLike) onLiked();
  });

  return {
    localIsLiked,
    isLikedLocalCount,
    onPressLikeButton,
    onPressImage: (imageIndex: number) => {
      const shown = { ...data, totalLikeCount: isLikedLocalCount };
      const feed = { ...feedItem, isLiked: localIsLiked, data: shown };
      navigation.navigate('NewsFeedDetailScreen', { feed, imageIndex });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_CONTENT, { feed_id: data.id, from: 'feed' });
    },
    onPressLink: async () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_LINK, { feed_id: data.id, from: 'list' });
      const url = data.url?.trim() ?? '';
      if (await links.canOpen(url)) await links.open(url);
    },
  };
}
