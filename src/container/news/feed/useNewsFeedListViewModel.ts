/*
 * Supplies the feed with its posts, its refresh and paging calls and the flag of the heart
 * animation. Other code can ask for a fresh read through a flag in a shared store.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNeedUpdateStore } from '@/stores/NeedUpdateStore';
import { useGetNewsFeedList } from './useGetNewsFeedList';

const PAGE_SIZE = 30;

export function useNewsFeedListViewModel() {
  const feed = useGetNewsFeedList({ size: PAGE_SIZE });
  const { needUpdateNewsFeedListScreen, setNeedUpdateNewsFeedListScreen } = useNeedUpdateStore();
  const [playLottie, setPlayLottie] = useState(false);

  const onRefresh = () => {
    // Cleared first, so that a later request turns the flag true again and sets off the effect.
    setNeedUpdateNewsFeedListScreen(false);
    void feed.refetchNewsFeedList();
  };
  // Lets the effect depend on the flag alone, although onRefresh is created on each render.
  const refresh = useEffectEvent(onRefresh);
  useEffect(() => {
    if (needUpdateNewsFeedListScreen) refresh();
  }, [needUpdateNewsFeedListScreen]);

  return {
    feedItems: feed.feedItems,
    isRefetching: feed.isRefetchingNewsFeedList,
    isLoadingMore: feed.isLoadingMore,
    onRefresh,
    onPagination: feed.fetchNextNewsFeedListPage,
    playLottie,
    setPlayLottie,
  };
}
