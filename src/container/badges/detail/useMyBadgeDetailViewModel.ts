/*
 * Reads one badge and supplies the page with its actions on the badge's picture. Saving passes the
 * gallery question first and then fetches and stores the picture; sharing goes straight to the
 * picture. Both take it from the same getPicture, so sharing after a successful save reuses what
 * was fetched.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useGalleryQuestion } from '@/core/permissions';
import { saveImageToCameraRoll, shareBase64Image } from '@/core/photoLibrary';
import { useGetBadgeDetailByBadgeId } from '@/data/badges';
import { permissions } from '@/platform/permissions';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useBadgePicture } from './useBadgePicture';

export function useMyBadgeDetailViewModel(id: number | string) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { data: badgeData } = useGetBadgeDetailByBadgeId(id);
  const getPicture = useBadgePicture(badgeData);
  const gallery = useGalleryQuestion();

  const log = (event: string) =>
    logEvent(event, {
      badge_id: badgeData?.id,
      category: badgeData?.badgeCategory,
      type: badgeData?.badgeType,
    });
  // Reads the latest badge without making log a dependency of the effect below. The effect also
  // runs before the badge has come, and then nothing is logged.
  const logView = useEffectEvent(() => {
    if (badgeData) log(ANALYTICS_EVENT_KEY.VIEW_ACTIVITY_BADGE_DETAIL);
  });
  useEffect(() => logView(), [badgeData]);

  const tellFailure = (failure: unknown) => {
    AppLogger.error('The picture of a badge could not be had', failure);
    showToast({ type: ToastStatus.INFO, message: t('MY_BADGE_DETAIL_SAVE_FAIL') });
  };

  // Success is told and logged only after the picture has been stored; a rejection at either step
  // passes through to onSaveClick.
  const [isSaving, save] = useOneAtATime(async () => {
    await saveImageToCameraRoll(await getPicture());
    showToast({ type: ToastStatus.SUCCESS, message: t('MY_BADGE_DETAIL_SAVE_SUCCESS') });
    log(ANALYTICS_EVENT_KEY.COMPLETE_BADGE_SAVE);
  });
  const [, share] = useOneAtATime(async () => shareBase64Image(await getPicture()));

  return {
    badgeData,
    isSaving,
    // The click is logged before permission is asked, so it counts even if the answer is no. In
    // that case nothing is saved and no failure is told; the overlay follows gallery.isRefused
    // instead.
    onSaveClick: async () => {
      log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_BADGE_DETAIL_SAVE);
      try {
        if (await gallery.ask()) await save();
      } catch (failure) {
        tellFailure(failure);
      }
    },
    onShareClick: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_BADGE_DETAIL_SHARE);
      share().catch(tellFailure);
    },
    showPermissionRequestOverlay: gallery.isRefused,
    onPermissionRequestCloseClick: gallery.forget,
    // Permission is then given in the system settings, outside the app. The refusal is forgotten
    // so that the overlay is gone on return; saving does not resume by itself.
    onPermissionRequestAllowClick: () => {
      permissions.openAppSettings();
      gallery.forget();
    },
  };
}
