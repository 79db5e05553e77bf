/*
 * Leads from the press on save to the files in the phone's library: permission first, then a
 * choice if there are several media, then the saving, which ends in a toast either way. The screen
 * renders from the flags returned here, and useOneAtATime guards the saving itself.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useGalleryQuestion } from '@/core/permissions';
import { saveImageToCameraRoll } from '@/core/photoLibrary';
import type { MainStackParamList } from '@/navigation/main/params';
import type { MediaEntry } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * Keeps the order of the post and may be empty.
 */
const urlsOf = (mediaList: MediaEntry[], wanted: MediaEntry['type']) =>
  mediaList.filter(({ type }) => type === wanted).map(({ url }) => url);

/** Saves a post's pictures and videos to the phone: the only one at once, of several what the fan chooses. */
export function useSaveRoomMedia({
  mediaList,
  logParams,
}: MainStackParamList['RoomPostMediaDetailScreen']) {
  const { t } = useTranslation();
  const gallery = useGalleryQuestion();
  const [isChoosing, setIsChoosing] = useState(false);

  const [isSaving, save] = useOneAtATime(async (wanted: MediaEntry[]) => {
    const { showToast } = useToastStore.getState();
    try {
      // Each kind by itself: the addresses may not tell which is which.
      for (const type of ['image', 'video'] as const) {
        // Images go first, then videos, and a kind with no entries is skipped. If the images fail,
        // the videos aren't tried, as the error leaves the loop.
        const urls = urlsOf(wanted, type);
        if (urls.length > 0) await saveImageToCameraRoll(urls, type === 'video');
      }
      showToast({ type: ToastStatus.SUCCESS, message: t('SAVE_DONE') });
    } catch (failure) {
      AppLogger.warn('The media of a post were not saved', failure);
      showToast({ type: ToastStatus.INFO, message: t('SAVE_FAILED') });
    }
    // Comes after success and failure alike, since the catch doesn't throw again.
    logEvent(ANALYTICS_EVENT_KEY.SAVE_ROOM_FEED_CONTENT, logParams);
  });

  return {
    gallery,
    isSaving,
    save: (wanted: MediaEntry[]) => void save(wanted),
    isChoosing,
    stopChoosing: () => setIsChoosing(false),
    pressDownload: async () => {
      // Nothing is saved or offered without permission. The screen shows the refusal from gallery.
      if (!(await gallery.ask())) return;
      // With several media this ends here, and the sheet calls save with what was picked.
      if (mediaList.length > 1) setIsChoosing(true);
      else await save(mediaList);
    },
  };
}
