/*
 * Puts a confirmation dialog before a report and carries out everything that follows from the
 * answer. Confirming starts the request; if it fails, the fan gets a toast and the post stays. If
 * it succeeds, the dialog and the sheet close, the post leaves the feed and the cached lists are
 * marked as stale. The same post, cause and reason pass from showReportDialog through to the
 * request.
 */
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { invalidateQueriesByIncludes, QUERY_KEYS, refusalOf } from '@/data';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { Post } from '@/domain/photoFeed';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { logPropertiesOf } from '../feedLog';
import { usePostReportMimora } from '../mimoraMutations';
import type { PostActionOptions } from '../useDeleteMimoraDialog';
import type { ReportCause } from './reportCauses';

/**
 * Toast texts by refusal code; a code without an entry, such as 500, falls back to the general
 * failure text.
 */
const refusals: Partial<Record<number, string>> = {
  404: 'MIMORA_TOAST_ALREADY_REMOVED',
  429: 'MIMORA_TOAST_REPORT_LIMIT_FAILED',
};

/** Asks whether a report shall be sent, and sends it. */
export function useReportMimoraDialog({
  feedFrom,
  closeBottomSheet,
  removeSelectedMimora,
}: PostActionOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { showDialog, onClose } = usePageDialog();
  const postReportMimora = usePostReportMimora();

  const [isReporting, report] = useOneAtATime(
    async (post: Post, { id, logId: type }: ReportCause, reason: string) => {
      const properties = { ...logPropertiesOf(post, feedFrom), type };
      const sending = postReportMimora({ postId: post.id, data: { reportTypeId: id, reason } });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_REPORT_CONFIRM_CTA, properties);
      try {
        await sending;
      } catch (error) {
        // Only the dialog closes here. The sheet stays open, so the fan can try again from there.
        onClose();
        const message = t(refusals[refusalOf(error)] ?? 'MIMORA_TOAST_REPORT_FAILED');
        showToast({ type: ToastStatus.INFO, message });
        return;
      }
      onClose();
      closeBottomSheet();
      removeSelectedMimora(post.id);
      const { archived, list, top } = QUERY_KEYS.mimoras;
      // Not awaited, so the toast and the completion event don't wait for the lists to be read
      // again.
      void invalidateQueriesByIncludes({
        queryKeys: [archived, list, top].map((one) => one.fixed),
      });
      showToast({ type: ToastStatus.SUCCESS, message: t('MIMORA_TOAST_REPORT_SUCCESS') });
      // Renames the id for this event: mimora_id 7 is sent as reported_mimora_id 7, and the other
      // properties stay as they are.
      const { mimora_id: reported_mimora_id, ...feed } = properties;
      logEvent(ANALYTICS_EVENT_KEY.COMPLETE_MIMORA_REPORT, { reported_mimora_id, ...feed });
    },
  );

  const showReportDialog = (post: Post, cause: ReportCause, reason: string) =>
    showDialog({
      buttonVariant: 'double',
      title: t('MIMORA_REPORT_MODAL_TITLE'),
      description: t('MIMORA_REPORT_MODAL_DESC'),
      onView: () =>
        logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_REPORT_CONFIRM, {
          ...logPropertiesOf(post, feedFrom),
          type: cause.logId,
        }),
      onLeftButtonPress: onClose,
      onRightButtonPress: () => void report(post, cause, reason),
    });
  return { isReporting, showReportDialog };
}
