import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface CommentAction {
  send: (commentId: number) => Promise<unknown>;
  /** The key of the text that tells of a failure. Without one the fan isn't told. */
  whyNot: (failure: unknown) => string | undefined;
}

interface CommentActionOptions {
  /** For events: what was commented on. */
  logParams: { kind: string; member: string; [property: string]: unknown };
  /** For the fan's own comments. */
  deletion: CommentAction;
  /** For those of others. */
  report: CommentAction;
}

const words = {
  deletion: {
    title: 'COMMENT_DELETE_DIALOG_TITLE',
    description: 'COMMENT_DELETE_DIALOG_DESC',
    confirm: 'MIMORA_FEED_MODAL_REMOVE_BUTTON_CONFIRM',
    done: 'COMMENT_DELETE_COMPLETE_TOAST',
    confirmedEvent: ANALYTICS_EVENT_KEY.CLICK_COMMENT_DELETE_CTA,
    doneEvent: ANALYTICS_EVENT_KEY.COMPLETE_COMMENT_DELETE,
  },
  report: {
    title: 'COMMENT_REPORT_DIALOG_TITLE',
    description: 'COMMENT_REPORT_DIALOG_DESC',
    confirm: 'MIMORA_REPORT_MODAL_OPTION_REPORT',
    done: 'COMMENT_REPORT_COMPLETE_TOAST',
    confirmedEvent: ANALYTICS_EVENT_KEY.CLICK_COMMENT_REPORT_CTA,
    doneEvent: ANALYTICS_EVENT_KEY.COMPLETE_COMMENT_REPORT,
  },
};

/**
 * Asks whether to delete or to report a comment, and does it. Call it once for a page: a row may leave the
 * list while the question is still open.
 */
export function useCommentActions({ logParams, ...actions }: CommentActionOptions) {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();

  const [isActing, act] = useOneAtATime(async (kind: keyof typeof words, commentId: number) => {
    const { showToast } = useToastStore.getState();
    const { done, confirmedEvent, doneEvent } = words[kind];
    const { send, whyNot } = actions[kind];
    const properties = { ...logParams, comment_id: commentId };

    logEvent(confirmedEvent, properties);
    try {
      await send(commentId);
    } catch (failure) {
      AppLogger.warn(`The ${kind} of a comment failed`, failure);
      const reason = whyNot(failure);
      if (reason) showToast({ type: ToastStatus.INFO, message: t(reason) });
      return;
    }
    showToast({ type: ToastStatus.SUCCESS, message: t(done) });
    logEvent(doneEvent, properties);
  });

  const askAbout = (commentId: number, isMine: boolean) => {
    const kind = isMine ? 'deletion' : 'report';
    const { title, description, confirm } = words[kind];
    showDialog({
      buttonVariant: 'double',
      title: t(title),
      description: t(description),
      leftButtonText: t('CANCEL'),
      rightButtonText: t(confirm),
      onLeftButtonPress: onClose,
      onRightButtonPress: () => {
        onClose();
        void act(kind, commentId);
      },
    });
  };

  return { isActing, askAbout };
}
