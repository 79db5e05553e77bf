/*
 * Guards the way out of the posting form with a dialog of two buttons and logs what the fan does
 * there. Pressing close logs a pause and shows the dialog; the left button returns to the form,
 * and the right one calls the leave that the caller passed in.
 */
import { useTranslation } from 'react-i18next';
import type { PostingContent } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { TypeLog } from '../missionLog';

interface CloseDialogOptions {
  visibleInputStep: PostingContent;
  typeLog: TypeLog;
  leave: () => void;
}

/** Asks before everything that the fan has entered is lost. */
export function useMimoraPostingCloseDialog({
  visibleInputStep,
  typeLog,
  leave,
}: CloseDialogOptions) {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();
  // The step's number plus one. The dialog's own events send just this, while the pause event adds
  // typeLog.
  const phase = { phase: visibleInputStep + 1 };

  const onPressClose = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TAGS_PAUSE, { ...phase, ...typeLog });
    showDialog({
      buttonVariant: 'double',
      title: t('MIMORA_CREATE_POST_MODAL_EXIT_TITLE'),
      description: t('MIMORA_CREATE_POST_MODAL_EXIT_DESC'),
      leftButtonText: t('MIMORA_CREATE_POST_MODAL_EXIT_CANCEL'),
      rightButtonText: t('MIMORA_CREATE_POST_MODAL_EXIT_CONFIRM'),
      onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_PAUSE, phase),
      onLeftButtonPress: () => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_PAUSE_CONTINUE, phase);
        onClose();
      },
      onRightButtonPress: () => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_PAUSE_STOP, phase);
        // The dialog is closed before the page under it is left.
        onClose();
        leave();
      },
    });
  };
  return { onPressClose };
}
