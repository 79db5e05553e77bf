/*
 * Asks the fan to confirm making a moment, with two buttons and a checkbox for not being asked
 * again. It keeps no state: the tick shows what the caller passes in, so a press changes nothing
 * until the caller hands back a new value.
 */
import { useTranslation } from 'react-i18next';
import { RichText } from '@/design-system/components/richText';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';

interface LiveVosselConfirmDialogProps {
  isDoNotShowChecked: boolean;
  onDoNotShowClick: () => void;
  onLeftButtonPress: () => void;
  onRightButtonPress: () => void;
}

export function LiveVosselConfirmDialog({
  isDoNotShowChecked,
  onDoNotShowClick,
  onLeftButtonPress,
  onRightButtonPress,
}: LiveVosselConfirmDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      title={t('MOMENT_CREATE')}
      description={<RichText i18nKey="MOMENT_CONFIRM_DIALOG_DESCRIPTION" />}
      buttonVariant="double"
      onLeftButtonPress={onLeftButtonPress}
      onRightButtonPress={onRightButtonPress}
    >
      <DialogCheckButton isChecked={isDoNotShowChecked} onCheckClick={onDoNotShowClick} />
    </Dialog>
  );
}
