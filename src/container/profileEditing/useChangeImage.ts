/*
 * Decides what a press on the picture button does, and carries out the reset. With a picture, the
 * press opens a sheet that offers the card selection or the deletion of the picture; without one,
 * it goes straight to the selection. The caller gets the sheet's props ready to spread and a flag
 * for the time that the reset takes.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useDeleteProfileImage } from '@/data/profile';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useMyProfile } from './useMyProfile';

/** The ways from one profile picture to another. Only a fan with a picture has to choose between them. */
export function useChangeImage() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const showToast = useToastStore((state) => state.showToast);
  const { profile, refetchProfile, refetchMe } = useMyProfile();
  const { deleteProfileImage } = useDeleteProfileImage();
  // It goes with each event here and tells what the fan has, while option tells what they choose.
  // Deleting a picture is therefore logged with status vossel and option default.
  const status = profile.profileImageUrl ? 'vossel' : 'default';
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_MYPAGE_PROFILE_CONFIG_BOTTOMSHEET, { status }),
  });

  const selectVossel = () => navigation.navigate('EditProfileCollectionSelectScreen');
  const logChoice = (option: 'vossel' | 'default') =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_PROFILE_CONFIG_BOTTOMSHEET_CTA, { status, option });

  const [isResetting, resetImage] = useOneAtATime(async () => {
    logChoice('default');
    try {
      await deleteProfileImage();
      // Without throwOnError a failed read would resolve quietly and not reach the catch. The
      // profile and the user are two separate queries, so both are read again.
      await refetchProfile({ throwOnError: true });
      await refetchMe({ throwOnError: true });
    } catch {
      showToast({ type: ToastStatus.INFO, message: t('MY_PAGE_PROFILE_IMAGE_SETTING_ERROR') });
      // Only the answer may have got lost.
      void refetchProfile();
    }
    // Runs after success and failure alike, so the sheet closes in both cases.
    closeBottomSheet();
  });

  return {
    isResetting,
    change: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_PROFILE_CONFIG, { status });
      if (profile.profileImageUrl) openBottomSheet();
      else selectVossel();
    },
    sheet: {
      isVisible: isBottomSheetVisible,
      close: closeBottomSheet,
      selectVossel: () => {
        logChoice('vossel');
        // Closed before the navigation, so that the sheet is not still open when the user comes
        // back.
        closeBottomSheet();
        selectVossel();
      },
      resetImage: () => void resetImage(),
    },
  };
}
