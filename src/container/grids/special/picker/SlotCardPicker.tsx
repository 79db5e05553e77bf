import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Vossel } from '@/domain/cards';
import { ToastStatus, useToastStore } from '@/stores';
import { SelectionModal } from './SelectionModal';
import { useSlotCards } from './useSlotCards';

interface SlotCardPickerProps {
  /** Ids of the collections that fit the slot. */
  collection: string;
  /** The member's name. */
  member: string;
  /** The card that the slot holds. */
  current: Vossel;
  onConfirm: (card?: Vossel) => void;
  onClose: () => void;
}

/** Offers the fan's other cards for a slot. */
export function SlotCardPicker({
  collection,
  member,
  current,
  onConfirm,
  onClose,
}: SlotCardPickerProps) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const [tokenId, setTokenId] = useState(current.tokenId);
  const cards = useSlotCards({
    collection,
    member,
    onFailed: () => {
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
      onClose();
    },
  });
  return (
    <SelectionModal
      vosselList={cards}
      selectedTokenId={tokenId}
      onClose={onClose}
      onPressVossel={setTokenId}
      onFooterButtonPress={() => onConfirm(cards.find((card) => card.tokenId === tokenId))}
    />
  );
}
