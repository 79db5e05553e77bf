/*
 * Asks for confirmation and carries a checkbox along with the answer. The caller decides when the
 * dialog appears and what to do with the tick.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';

interface CombineDialogProps {
  onCancel: () => void;
  onConfirm: (isNeverShownAgain: boolean) => void;
}

/** Tells what becomes of the cards, before they are given away. */
export function CombineDialog({ onCancel, onConfirm }: CombineDialogProps) {
  const { t } = useTranslation();
  // Reported on confirming only: cancelling passes nothing on, so a tick made before it is lost
  // with the dialog.
  const [isChecked, setIsChecked] = useState(false);
  return (
    <Dialog
      title={t('UNIT_GRID_DIALOG_TITLE')}
      description={t('UNIT_GRID_DIALOG_DESC')}
      containerMaxWidth={375}
      buttonVariant="double"
      onLeftButtonPress={onCancel}
      onRightButtonPress={() => onConfirm(isChecked)}
    >
      <DialogCheckButton isChecked={isChecked} onCheckClick={() => setIsChecked(!isChecked)} />
    </Dialog>
  );
}
