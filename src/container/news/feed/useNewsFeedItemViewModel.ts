/*
 * Gives a post's row its likes and the handlers for its pictures and its link. A press on the like
 * button goes to the server first, and only an accepted change is written into the cached posts.
 */
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useReachability } from '@/core/reachability';
import type { IFeedItem } from '@/domain/news';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { openOutside } from '../openOutside';
import { keepLike } from './keepLike';
import { useLikeButton } from './useLikeButton';

interface NewsFeedItemOptions {
  navigation: MainScreenProps<'NewsFeedListScreen'>['navigation'];
  feedItem: IFeedItem;
  /** Called when the server has accepted a like, and not when one was taken back. */
  onLiked: () => void;
}

export function useNewsFeedItemViewModel({ navigation, feedItem, onLiked }: NewsFeedItemOptions) {
  // Can also be unknown, and then a like is refused just as it is without a network.
  const isConnected = useReachability();
  const { data } = feedItem;
  const likes = useLikeButton({
    feedItem,
    canSend: isConnected === true,
    onAccepted: (like) => {
      keepLike(like);
      if (like.isLike) onLiked();
    },
  });

  return {
    ...likes,
    onPressImage: (imageIndex: number) => {
      // The detail screen starts from what the row shows and not from the record: a post read with
      // 10 likes and liked here arrives with 11.
      const shown = { ...data, totalLikeCount: likes.isLikedLocalCount };
      const feed = { ...feedItem, isLiked: likes.localIsLiked, data: shown };
      navigation.navigate('NewsFeedDetailScreen', { feed, imageIndex });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_CONTENT, { feed_id: data.id, from: 'feed' });
    },
    onPressLink: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_LINK, { feed_id: data.id, from: 'list' });
      void openOutside(data.url);
    },
  };
}
