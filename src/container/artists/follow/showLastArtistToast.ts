import type { TFunction } from 'i18next';
import { showCheckToast } from '@/design-system/overlays/toast/showCheckToast';

/** The answer to unfollowing the only artist. */
export const showLastArtistToast = (t: TFunction) =>
  showCheckToast(t('SNACKBAR_ATLEAST1ARTIST'), 3500);
