/*
 * Shows the consent question as a dialog with a single button, while the caller keeps the checkbox
 * state and handles the press.
 */
import { useTranslation } from 'react-i18next';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';

interface UpgradeDialogProps {
  isChecked: boolean;
  onCheckedChange: (isChecked: boolean) => void;
  onPress: () => void;
}

/** Asks for the fan's consent to the new chain. There is no other way out. */
export function UpgradeDialog({ isChecked, onCheckedChange, onPress }: UpgradeDialogProps) {
  const { t } = useTranslation();
  // The button stays disabled until the box is ticked. A press on the box reports the opposite of
  // the current value, so the caller must store it.
  return (
    <Dialog
      title={t('ABSTRACT_UPGRADE_MODAL_TITLE')}
      description={t('ABSTRACT_UPGRADE_MODAL_DESC')}
      buttonVariant="single"
      buttonText={t('START')}
      buttonDisabled={!isChecked}
      onPress={onPress}
    >
      <DialogCheckButton
        text={t('ABSTRACT_UPGRADE_MODAL_RADIO_TEXT')}
        isChecked={isChecked}
        onCheckClick={() => onCheckedChange(!isChecked)}
      />
    </Dialog>
  );
}
