import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { IFeedItem } from '@/domain/news';
import type { Id } from '@/navigation/main/params/common';
import { useNeedUpdateStore } from '@/stores/NeedUpdateStore';
import { keepLike } from '../feed/keepLike';
import { useLikeButton } from '../feed/useLikeButton';
import { openOutside } from '../openOutside';
import { useLostConnection } from './useLostConnection';
import { useSaveImages } from './useSaveImages';

export interface NewsFeedDetailOptions {
  /** The post as the list holds it, or as it was read. */
  feed: IFeedItem;
  /** The id that the page was opened with, when it came without the post. */
  feedId?: Id;
  /** The picture to open on. A link may bring any text. */
  imageIndex: Id;
  /** Reads the post anew, if it was read. */
  refetch?: () => Promise<unknown>;
}

export function useNewsFeedDetailViewModel({
  feed,
  feedId = feed.data.id,
  imageIndex,
  refetch,
}: NewsFeedDetailOptions) {
  const { data, images } = feed;
  const connection = useLostConnection();
  const { setNeedUpdateNewsFeedListScreen } = useNeedUpdateStore();
  const lastIndex = Math.max(images.length - 1, 0);
  const [initialImageIndex] = useState(() =>
    Math.min(Math.max(Math.trunc(Number(imageIndex)) || 0, 0), lastIndex),
  );
  const [pageInView, setViewableIndex] = useState(initialImageIndex);
  const viewableIndex = Math.min(pageInView, lastIndex);
  const [playLottie, setPlayLottie] = useState(false);

  // The fan's own like changes the post, and its pictures stay the same list.
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_FEED_CONTENT, { feed_id: data.id }),
  );
  useEffect(() => onView(), [images]);

  const likes = useLikeButton({
    feedItem: feed,
    id: feedId,
    canSend: connection.isConnected !== false,
    onAccepted: (like) => {
      keepLike(like);
      setNeedUpdateNewsFeedListScreen(true);
      if (like.isLike) setPlayLottie(true);
    },
  });

  const feedImages = images.map(({ original, thumbnail }) => original || thumbnail || '');
  const saving = useSaveImages({ feedId, images: feedImages, viewableIndex });

  return {
    ...likes,
    ...saving,
    feedImages,
    initialImageIndex,
    viewableIndex,
    setViewableIndex,
    playLottie,
    setPlayLottie,
    isCutOff: connection.isLost,
    handleOnErrorRefreshButton: async () => {
      await refetch?.();
      connection.forgetLoss();
    },
    externalLink: data.url,
    onPressLinkButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_LINK, { feed_id: feedId, from: 'detail' });
      void openOutside(data.url);
    },
  };
}
