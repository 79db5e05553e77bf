/*
 * Runs the star of a badge. A press first asks how many badges are pinned, then either toggles
 * this one or opens a question, whose confirmation does the toggling. The state shown is kept
 * locally beside the pinnedAt it was based on, so a success is seen before the badge is read
 * again.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
} from '@/core/storage';
import { useGetPinnedBadgeCount, usePostPinBadge } from '@/data/badges';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { BadgeDetail } from '@/domain/badges';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

const DO_NOT_ASK = ASYNC_STORAGE_KEY.IsPrimaryBadgeConfirmDialogDoNotShow;

/** Makes a badge the fan's main one, or takes that away. One that takes another's place is asked about. */
export function useMainBadge({ id, title, pinnedAt }: BadgeDetail) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const ifStillHere = useIfStillHere();
  const { getPinnedBadgeCount } = useGetPinnedBadgeCount();
  const { postPinBadge } = usePostPinBadge();
  const { data: doNotAsk } = useGetAsyncStorageData(DO_NOT_ASK);
  const { mutate: storeDoNotAsk } = useSetAsyncStorageData(DO_NOT_ASK);
  const [isAsking, setIsAsking] = useState(false);
  const [isChecked, setIsChecked] = useState(false);

  // What the fan has just done shows at once; what the server says next counts again.
  const [shown, setShown] = useState({ of: pinnedAt, isPinned: Boolean(pinnedAt) });
  // Setting state while rendering makes React render again at once, before the old star is drawn.
  // The comparison ends the loop: after one pass shown.of equals pinnedAt. If pinnedAt goes from
  // null to a time, isPinned becomes true.
  if (shown.of !== pinnedAt) setShown({ of: pinnedAt, isPinned: Boolean(pinnedAt) });
  const { isPinned } = shown;

  const tellFailure = (failure: unknown) => {
    AppLogger.error('The main badge could not be changed', failure);
    const message = isPinned ? 'ACTIVITY_MAIN_BADGE_REMOVE_FAIL' : 'ACTIVITY_MAIN_BADGE_ADD_FAIL';
    showToast({ type: ToastStatus.INFO, message: t(message) });
  };

  // The request comes first, so a failure skips the star, the toast and the event. isPinned keeps
  // this render's value even after setShown, hence true below means the badge has just been
  // removed and is logged as "off".
  const toggle = async () => {
    await postPinBadge({ badgeId: id, isPinned: !isPinned });
    setShown({ of: pinnedAt, isPinned: !isPinned });
    showToast(
      isPinned
        ? { type: ToastStatus.INFO, message: t('ACTIVITY_MAIN_BADGE_REMOVE_SUCCESS') }
        : { type: ToastStatus.SUCCESS, message: t('ACTIVITY_MAIN_BADGE_ADD_SUCCESS') },
    );
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_FAVORITE_BADGE, {
      badge_name: title ?? '',
      type: isPinned ? 'off' : 'on',
    });
  };

  const toggleOrAsk = async () => {
    const count = await getPinnedBadgeCount();
    // With one badge pinned, pressing the star of another gives true and asks; pressing the star
    // of the pinned one gives false and removes it directly. With a count of 0 there is nothing to
    // replace.
    const replacesAnother = count > 0 && !isPinned;
    if (!replacesAnother || doNotAsk === ASYNC_STORAGE_BOOLEAN.TRUE) await toggle();
    else ifStillHere(() => setIsAsking(true));
  };

  // Both ways into a change go through this one runner, and a rejected one ends in tellFailure.
  const [, run] = useOneAtATime((work: () => Promise<void>) => work().catch(tellFailure));

  const closeQuestion = () => {
    setIsAsking(false);
    setIsChecked(false);
  };
  return {
    isPinned,
    onPress: () => void run(toggleOrAsk),
    question: {
      isAsking,
      isChecked,
      onCheck: () => setIsChecked(!isChecked),
      onCancel: closeQuestion,
      // The tick is stored only here; cancelling drops it. It runs toggle and not toggleOrAsk,
      // which would count again and could reopen the question.
      onConfirm: () => {
        if (isChecked) storeDoNotAsk(ASYNC_STORAGE_BOOLEAN.TRUE);
        closeQuestion();
        void run(toggle);
      },
    },
  };
}
