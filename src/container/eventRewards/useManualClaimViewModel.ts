/*
 * Holds the state of the claim page and runs the claim. The claim checks the period, posts, and
 * ends in one of three ways: the result modal, a toast with a fresh read of the list, or
 * onTimeout. The list is marked as claimed when the fan confirms the modal, not before, so the
 * count stays as it was behind it.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId, useRefreshControl } from '@/data';
import { useGetCheckEventRewards } from '@/data/eventRewards';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetEventRewards } from './useGetEventRewards';
import { usePostEventRewards } from './usePostEventRewards';

interface ManualClaimOptions {
  /** Called when a claim comes too late. */
  onTimeout: () => void;
}

export function useManualClaimViewModel({ onTimeout }: ManualClaimOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const artistId = useCurrentArtistId();
  const { checkAgain } = useGetCheckEventRewards();
  const { postEventRewards } = usePostEventRewards();
  const list = useGetEventRewards();
  const { eventRewards, claimedCount: claimCount, onEventRewardsRefetch } = list;
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [onEventRewardsRefetch],
  });
  const [focusedClaimItem, setFocusedClaimItem] = useState<EventRewardClaimItem>();
  const [showMintDataModal, setShowMintDataModal] = useState(false);

  // Logs once for each mount, and only after the first page is there, since effects don't run
  // while the component is suspended.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_EVENT_REWARD), []);

  const [isClaiming, claimAll] = useOneAtATime(async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_EVENT_REWARD_CTA);
    // The period may have ended since the fan came. Only a clear no tells so, and not a missing answer.
    if ((await checkAgain()) === false) return onTimeout();
    // eventRewards holds just the pages loaded so far. The request itself names only the artist;
    // the rewards serve to find out whether a claim that failed has arrived after all.
    const isTaken = await postEventRewards({ artistId, rewards: eventRewards });
    // Covers false, a claim that wasn't taken, and undefined, where nobody can tell. Only false
    // leads to a second look at the period.
    if (!isTaken) {
      // It may also have ended right now. Nothing waits after a claim that was taken, either.
      if (isTaken === false && (await checkAgain()) === false) return onTimeout();
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
      void onEventRewardsRefetch();
      return;
    }
    setShowMintDataModal(true);
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_EVENT_REWARD, { quantity: claimCount });
    logEvent(ANALYTICS_EVENT_KEY.VIEW_EVENT_REWARD_REGISTER, { quantity: claimCount });
  });

  // Leaving in the middle would unmount the page, and the fan wouldn't see how the claim ended.
  useNoBackWhile(isClaiming);

  return {
    eventRewards,
    claimCount,
    refreshing: isRefreshing,
    onPullToRefresh: handleRefresh,
    fetchNextEventRewardsPage: list.fetchNextEventRewardsPage,
    isLoadingMore: list.isLoadingMore,
    isClaiming,
    // Waits for further taps once more after its button has: all rewards go with one claim.
    onPressClaimAll: useDebouncedPress(claimAll),
    focusedClaimItem,
    onPressClaimItem: (item: EventRewardClaimItem) => {
      // Keeps the item as it was when tapped; a later read of the list doesn't change the open
      // view.
      setFocusedClaimItem(item);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_EVENT_REWARD_VOSSEL, { event_title: item.title });
      logEvent(ANALYTICS_EVENT_KEY.VIEW_EVENT_REWARD_VOSSEL, { event_title: item.title });
    },
    onPressCloseIcon: () => setFocusedClaimItem(undefined),
    showMintDataModal,
    onPressModalConfirm: () => {
      setShowMintDataModal(false);
      // Shows the claim at once, while the read below is still on its way.
      list.markAllClaimed();
      void onEventRewardsRefetch();
      // claimCount is from the drawing that made this handler. With 4 rewards waiting it still
      // logs 4, though the cache already says 0.
      logEvent(ANALYTICS_EVENT_KEY.CLICK_EVENT_REWARD_REGISTER_CTA, { quantity: claimCount });
    },
  };
}
