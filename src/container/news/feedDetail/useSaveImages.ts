/*
 * Takes a press on the save icon through permission, choice and saving. The icon's handler asks
 * for access to the photo library first, then either saves at once or opens the sheet, whose
 * answer comes back through handleSaveButton. Both ways end in the same guarded run, so
 * saveLoading covers them both.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { isAllowed, requestPhotoLibraryPermission } from '@/core/permissions';
import { saveImageToCameraRoll } from '@/core/photoLibrary';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const SaveType = { SINGLE_SAVE: 0, ALL_SAVE: 1 } as const;
export type SaveType = (typeof SaveType)[keyof typeof SaveType];

interface SaveOptions {
  feedId: number | string;
  /** Addresses of all pictures of the post. */
  images: readonly string[];
  /** Index of the one on screen. */
  viewableIndex: number;
}

/** Saves a post's pictures to the phone: the only one at once, of several those that the fan chooses. */
export function useSaveImages({ feedId, images, viewableIndex }: SaveOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const [showSaveBottomsheet, setShowSaveBottomsheet] = useState(false);
  const [isGalleryRefused, setIsGalleryRefused] = useState(false);
  const log = (event: string) => logEvent(event, { feed_id: feedId });

  // Handles its own failures and doesn't throw them on, which lets callers drop the promise. A
  // post without pictures arrives here as undefined or an empty list and ends in the same error
  // toast as a failed save.
  const save = async (wanted: string | string[] | undefined) => {
    try {
      if (!wanted?.length) throw new Error('The post has no picture');
      await saveImageToCameraRoll(wanted);
    } catch (error) {
      AppLogger.error('The pictures of the post could not be saved', error);
      showToast({ type: ToastStatus.INFO, message: t('NEWS_FEED_IMAGE_SAVE_ERROR') });
      return;
    }
    // Reached only after a successful save, because the catch block returns.
    showToast({ type: ToastStatus.SUCCESS, message: t('NEWS_FEED_IMAGE_SAVE_SUCCESS') });
    log(ANALYTICS_EVENT_KEY.FEED_CONTENT_SAVE);
  };
  const [saveLoading, run] = useOneAtATime(save);

  return {
    saveLoading,
    isGalleryRefused,
    onCloseGalleryRefusal: () => setIsGalleryRefused(false),
    showSaveBottomsheet,
    setShowSaveBottomsheet,
    handleOnClickSaveIcon: async () => {
      log(ANALYTICS_EVENT_KEY.CLICK_FEED_SAVE);
      const mayWrite = isAllowed(await requestPhotoLibraryPermission());
      // Set on both outcomes, so a later grant also clears an earlier refusal.
      setIsGalleryRefused(!mayWrite);
      if (!mayWrite) return;
      // One picture leaves nothing to choose and skips the sheet; three would open it.
      if (images.length <= 1) return run(images[0]);
      log(ANALYTICS_EVENT_KEY.VIEW_FEED_CONTENT_SAVE_BOTTOMSHEET);
      setShowSaveBottomsheet(true);
    },
    handleSaveButton: (type: SaveType) => {
      if (type === SaveType.ALL_SAVE) {
        log(ANALYTICS_EVENT_KEY.CLICK_FEED_CONTENT_SAVE_BOTTOMSHEET_ALL);
        // The copy turns the readonly list into the mutable array that save accepts.
        void run([...images]);
      } else {
        log(ANALYTICS_EVENT_KEY.CLICK_FEED_CONTENT_SAVE_BOTTOMSHEET_ONE);
        void run(images[viewableIndex]);
      }
    },
  };
}
