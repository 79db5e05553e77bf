import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { cardProperties, type VosselEntity } from '@/domain/cards';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { checkVosselTransferable, SNACKBAR_MESSAGES } from './checkVosselTransferable';

/** The Send button of a card's detail: it opens the way to send the card, or says why there is none. */
export function useVosselSend(vossel: VosselEntity | null) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const showToast = useToastStore((state) => state.showToast);

  const onPressSendButton = () => {
    if (!vossel) return;
    const refusal = checkVosselTransferable(vossel);
    // What the fan can undo by themselves is not counted.
    if (!refusal || refusal === vossel.nonTransferableReason) {
      const properties = { ...cardProperties(vossel), sendable: !refusal };
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SEND, properties);
    }
    if (refusal) showToast({ type: ToastStatus.INFO, message: t(SNACKBAR_MESSAGES[refusal]) });
    else navigation.navigate('SendVossel', { vossel });
  };
  return { onPressSendButton };
}
