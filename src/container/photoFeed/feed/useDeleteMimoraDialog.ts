import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { isMissing } from '@/data';
import { removeFromMimoraLists } from '@/data/photoFeed';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { FeedType, getFeedType, type Post } from '@/domain/photoFeed';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { logPropertiesOf } from './feedLog';
import { useDeleteMyMimora } from './mimoraMutations';

export interface PostActionOptions {
  feedFrom: string;
  closeBottomSheet: () => void;
  /** Takes a post out of the feed. */
  removeSelectedMimora: (postId: number) => void;
}

/** Asks whether a post shall go for good, and deletes it. */
export function useDeleteMimoraDialog({
  feedFrom,
  closeBottomSheet,
  removeSelectedMimora,
}: PostActionOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { showDialog, onClose } = usePageDialog();
  const deleteMyMimora = useDeleteMyMimora();

  const [isDeleting, remove] = useOneAtATime(async (post: Post) => {
    const properties = logPropertiesOf(post, feedFrom);
    const deletion = deleteMyMimora(post.id);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_DELETE_CONFIRM_CTA, properties);
    // The answer to an earlier try may have got lost, and then there is no such post any more.
    const isGone = await deletion.then(() => true, isMissing);
    onClose();
    if (!isGone) {
      showToast({ type: ToastStatus.INFO, message: t('MIMORA_TOAST_DELETE_FAILED') });
      return;
    }
    closeBottomSheet();
    // The fan's own list says so itself, once it is back in front.
    if (getFeedType(feedFrom) !== FeedType.MY) {
      showToast({ type: ToastStatus.SUCCESS, message: t('MIMORA_TOAST_DELETE_SUCCESS') });
    }
    removeSelectedMimora(post.id);
    removeFromMimoraLists(post.id);
    const { mimora_id: deleted_mimora_id, ...feed } = properties;
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_MIMORA_DELETE, { deleted_mimora_id, ...feed });
  });

  const showDeleteMimoraDialog = (post: Post) =>
    showDialog({
      buttonVariant: 'double',
      title: t('MIMORA_FEED_MODAL_REMOVE_TITLE'),
      description: t('MIMORA_FEED_MODAL_REMOVE_DESC'),
      leftButtonText: t('MIMORA_FEED_MODAL_REMOVE_BUTTON_CANCEL'),
      rightButtonText: t('MIMORA_FEED_MODAL_REMOVE_BUTTON_CONFIRM'),
      onView: () =>
        logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_DELETE_CONFIRM, logPropertiesOf(post, feedFrom)),
      onLeftButtonPress: onClose,
      onRightButtonPress: () => void remove(post),
    });
  return { isDeleting, showDeleteMimoraDialog };
}
