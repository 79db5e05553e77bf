/*
 * Connects the list of exclusive contents with what the fan does on the screen. An item with a
 * video address goes to the player screen once the address has been checked, and an item with only
 * a page address is opened outside.
 */
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useRefreshControl } from '@/data';
import type { ExclusiveItem } from '@/domain/news';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { links } from '@/platform/links';
import { openOutside } from '../openOutside';
import { useGetNewsExclusive } from './useGetNewsExclusive';

type Navigation = MainScreenProps<'NewsTavioExclusiveListScreen'>['navigation'];

export function useNewsTavioExclusiveListViewModel(navigation: Navigation) {
  const list = useGetNewsExclusive();
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [list.refetchExclusiveList],
  });

  const playVideo = async ({ id, nativeVideoUrl = '' }: ExclusiveItem) => {
    const url = nativeVideoUrl.trim();
    // A check that fails counts as a no, and then the fan stays on the list.
    const canOpen = await links.canOpen(url).catch(() => false);
    if (canOpen) navigation.navigate('NativeVideoPlayer', { url, exclusive_id: id });
  };

  return {
    exclusiveItems: list.exclusiveItems,
    isLoadingMore: list.isLoadingMore,
    refreshing: isRefreshing,
    onRefresh: () => void handleRefresh(),
    onPagination: list.fetchNextExclusivePage,
    onBackPressed: navigation.goBack,
    /** A video goes before the page, also one that can't be opened. */
    onClickExclusiveContent: (item: ExclusiveItem) => {
      if (item.nativeVideoUrl) void playVideo(item);
      else if (item.url) void openOutside(item.url);
      // Neither call above is awaited, so the click is logged at once, whether or not something
      // opens.
      const properties = { exclusive_id: item.id, from: 'exclusive' };
      logEvent(ANALYTICS_EVENT_KEY.CLICK_EXCLUSIVE_CONTENT, properties);
    },
  };
}
