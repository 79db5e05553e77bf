import { useTranslation } from 'react-i18next';
import { TransactionOverlays } from '@/container/transactionResult';
import { ParcelOnItsWay } from './ParcelOnItsWay';
import type { useSending } from './useSending';

/** The question before a card leaves, and the layer that covers the page until it has. */
export function SendingOverlays({ subject: parcel, ...sending }: ReturnType<typeof useSending>) {
  const { t } = useTranslation();
  return (
    <TransactionOverlays
      {...sending}
      title={t('VOSSEL_SEND_MODAL_TITLE')}
      description={t('VOSSEL_SEND_MODAL_DESC')}
    >
      {parcel && <ParcelOnItsWay {...parcel} />}
    </TransactionOverlays>
  );
}
