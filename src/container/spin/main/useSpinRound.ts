/*
 * Starts a round for the card and reacts to each status that the preparation reports. Success
 * leads to the card selection, and an error takes one of three ways: a confirmation dialog, the
 * send error screen if the card has stayed, or a throw. Confirming in the dialog starts the
 * preparation again, this time with the consent given.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, setLocalAsyncStorageData } from '@/core/storage';
import { useGetMe } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { Vossel } from '@/domain/cards';
import type { MainStackParamList } from '@/navigation/main/params';
import type { SpinRoundStatus } from '../round/runningRound';
import { usePrepareSpinRound } from '../round/usePrepareSpinRound';

/**
 * Takes the chosen card through its round: the fan is asked, and is led to where the round ends. What the
 * page can't go on from brings up its failure view.
 */
export function useSpinRound(card: Vossel | undefined) {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList, 'SpinScreen'>>();
  const untilHere = useUntilHere();
  const ifStillHere = useIfStillHere();
  const { meData } = useGetMe();
  // The chosen card lives in the route's params and not in state, so clearing it means setting the
  // param.
  const clearCard = () => navigation.setParams({ selectedVossel: undefined });
  const { status, prepareSpinRound } = usePrepareSpinRound({ onCardGone: clearCard });
  const error = status.type === 'error' ? status.error : undefined;
  const [isChecked, setIsChecked] = useState(false);
  // Holds the very status object that was dismissed. The dialog is hidden only while that object
  // is current, so a later request to confirm opens it again.
  const [cancelled, setCancelled] = useState<SpinRoundStatus>();

  // Success waits for untilHere before it moves on, since the round already exists. The card is
  // cleared on the way, so that a fan who comes back finds an empty place.
  const lead = useEffectEvent(async () => {
    if (status.type === 'success') {
      await untilHere();
      clearCard();
      navigation.navigate('SpinSelectCardScreen', { spinId: status.spinId });
    } else if (error?.hasCardStayed && card) {
      ifStillHere(() => navigation.navigate('SpinSendErrorScreen', { vossel: card }));
    }
  });
  // Only a new status triggers this; the effect event reads the current card without making it a
  // dependency.
  useEffect(() => void lead(), [status]);
  if (error && error.step !== 'confirm' && !error.hasCardStayed) throw error;

  /** A press acts a moment later, when the fan may have left. */
  const begin = (confirmed: boolean) =>
    ifStillHere(() => {
      // Without a card or the user's data the press does nothing.
      if (card && meData) prepareSpinRound(card, confirmed);
    });

  return {
    isLoading: status.type === 'loading',
    begin: () => begin(false),

    isVosselSendDialogVisible: error?.step === 'confirm' && status !== cancelled,
    isVosselSendDialogDoNotShowChecked: isChecked,
    onVosselSendDialogDoNotShowClick: () => setIsChecked(!isChecked),
    onVosselSendDialogCancelClick: () => {
      setIsChecked(false);
      setCancelled(status);
    },
    onVosselSendDialogConfirmClick: () => {
      // The wish not to be asked again is stored only on confirming; cancelling unticks the box.
      // The write isn't awaited, so the round doesn't wait for storage.
      if (isChecked) {
        const key = ASYNC_STORAGE_KEY.IsSpinVosselSendDialogDoNotShow;
        void setLocalAsyncStorageData(key, ASYNC_STORAGE_BOOLEAN.TRUE);
      }
      begin(true);
    },
  };
}
