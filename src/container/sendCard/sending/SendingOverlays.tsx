import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';
import { ParcelOnItsWay } from './ParcelOnItsWay';
import type { useSending } from './useSending';

type Sending = ReturnType<typeof useSending>;

/** The question before a card leaves, and the layer that covers the page until it has. */
export function SendingOverlays({
  parcel,
  isAsking,
  isSending,
  cancel,
  confirm,
}: Omit<Sending, 'begin'>) {
  // A link may have opened another page meanwhile, which these would cover.
  if (!useIsInFront()) return null;
  if (isAsking) return <SendDialog cancel={cancel} confirm={confirm} />;
  if (!isSending) return null;
  return (
    // At once: a touch on the page below could leave it, and the fan would never see the result.
    <TavioLoading isDelay={false} containerStyle={styles.cover}>
      {parcel && <ParcelOnItsWay {...parcel} />}
    </TavioLoading>
  );
}

function SendDialog({ cancel, confirm }: Pick<Sending, 'cancel' | 'confirm'>) {
  const { t } = useTranslation();
  const [isLastTime, setIsLastTime] = useState(false);
  return (
    <Dialog
      title={t('VOSSEL_SEND_MODAL_TITLE')}
      description={t('VOSSEL_SEND_MODAL_DESC')}
      buttonVariant="double"
      onLeftButtonPress={cancel}
      onRightButtonPress={() => confirm(isLastTime)}
    >
      <DialogCheckButton isChecked={isLastTime} onCheckClick={() => setIsLastTime(!isLastTime)} />
    </Dialog>
  );
}

// Darker than usual: names have to be read over a page full of pictures.
const styles = StyleSheet.create({ cover: { backgroundColor: tavioColors.Dim90Mono800 } });
