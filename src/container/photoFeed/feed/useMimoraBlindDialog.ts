/*
 * Opens a dialog with a single button once the given post is known to be blinded, and logs both
 * its view and its confirmation.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { Post } from '@/domain/photoFeed';

/** Explains why the photo that the feed opens on can't be made out. */
export function useMimoraBlindDialog(post: Post | undefined): void {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();

  const showBlindDialog = useEffectEvent(() => {
    const properties = { mimora_id: post?.id };
    showDialog({
      buttonVariant: 'single',
      title: t('MIMORA_MY_MODAL_BLINDED_TITLE'),
      description: t('MIMORA_MY_MODAL_BLINDED_DESC'),
      buttonText: t('MIMORA_TAB_MY_MIMORA_BLIND_CONFIRM'),
      onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_BLINDED, properties),
      onPress: () => {
        onClose();
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_BLINDED_CTA, properties);
      },
    });
  });
  // A post that is still undefined counts as not blinded, so nothing opens until it has been read.
  const isBlinded = post?.isBlinded ?? false;
  // Depends on the id and the flag alone: a new object for the same post doesn't open the dialog
  // again.
  useEffect(() => {
    if (isBlinded) showBlindDialog();
  }, [post?.id, isBlinded]);
}
