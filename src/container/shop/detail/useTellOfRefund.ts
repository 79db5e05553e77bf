import { useTranslation } from 'react-i18next';
import { addPageTexts } from '@/core/i18n';
import texts from '@/core/translations/refund.json';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { usePageDialog } from '@/design-system/overlays/dialog';

const ns = addPageTexts('refund', texts);

/** Says where the money of a failed order is, and when the store will sell the fan the same again. */
export function useTellOfRefund() {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();
  const ifStillHere = useIfStillHere();
  return () =>
    ifStillHere(() =>
      showDialog({
        title: t('SHOP_ORDER_REFUND_TITLE', { ns }),
        description: t('SHOP_ORDER_REFUND_DESC', { ns }),
        buttonVariant: 'single',
        onPress: onClose,
      }),
    );
}
