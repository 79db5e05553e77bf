/*
 * Puts a question before an action that the caller passes in at each opening. The left button only
 * closes the dialog, while the right one runs the action first.
 */
import { useTranslation } from 'react-i18next';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { useCategoryText } from './useCategoryText';

/** Tells what becomes of the cards in a grid, before they are given away. */
export function useConfirmGuideDialog() {
  const { t } = useTranslation();
  const description = useCategoryText('GRID_POLICY_DESC');
  const { showDialog, onClose } = usePageDialog();

  const openConfirmGuideDialog = (onConfirm: () => void) =>
    showDialog({
      title: t('GRID_POLICY_TITLE'),
      description,
      buttonVariant: 'double',
      leftButtonText: t('GRID_POLICY_BTN_BACK'),
      onLeftButtonPress: onClose,
      rightButtonText: t('GRID_POLICY_BTN_CONFIRM'),
      // The action is not awaited, so the dialog closes while asynchronous work goes on. Should it
      // throw at once, the dialog stays open.
      onRightButtonPress: () => {
        onConfirm();
        onClose();
      },
    });
  return { openConfirmGuideDialog };
}
