import { useTranslation } from 'react-i18next';
import { logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { requestAndroidStoragePermission } from '@/core/permissions';
import { saveImageToCameraRoll, shareBase64Image } from '@/core/photoLibrary';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import type { PageImage } from './pageMessage';

/** Saving a file moves it, so a path would let a page take files out of the app. */
const FROM_PAGES = /^(data:image\/|https?:\/\/)/;

function checked(image: string): string {
  if (!FROM_PAGES.test(image)) throw new Error('A page may only hand over its own pictures');
  return image;
}

const logFor = ({ logEventName, logProperties }: PageImage) => {
  if (logEventName && logProperties) logEvent(logEventName, { ...logProperties });
};

/** What the app does with pictures that a page hands over. The page's name stands in the log. */
export function usePageImages(page: 'TopLoader' | 'Activity') {
  const { t } = useTranslation();
  const { showToast } = useToastStore();

  const save = async ({ image, ...log }: PageImage): Promise<boolean> => {
    if (!image) return false;
    try {
      return await requestAndroidStoragePermission({
        onGranted: async () => {
          await saveImageToCameraRoll(checked(image));
          logFor(log);
          const message = t('TOP_LOADER_DECORATION_SAVE_SUCCESS');
          showToast({ type: ToastStatus.SUCCESS, message });
          return true;
        },
        onDenied: () => false,
      });
    } catch (error) {
      AppLogger.error(`${page} : Failed to save image:`, error);
      showToast({ type: ToastStatus.INFO, message: t('TOP_LOADER_DECORATION_SAVE_ERROR') });
      return false;
    }
  };

  const share = async ({ image, ...log }: PageImage): Promise<void> => {
    if (!image || !FROM_PAGES.test(image)) {
      AppLogger.debug(`${page} : No image URL provided for sharing`);
      return;
    }
    await shareBase64Image(image);
    logFor(log);
  };

  return {
    /** True once the picture is in the gallery. The fan is told, also of a failure. */
    save,
    share,
  };
}
