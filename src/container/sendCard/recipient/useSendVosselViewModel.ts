/*
 * Holds what the recipient page needs: the nickname search, the one chosen recipient and the
 * sending of the card. A press on the button hands card and recipient to the sending hook.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNicknameSearch } from '@/container/userSearch';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { crashlytics } from '@/core/crashReporting';
import { cardProperties, type VosselEntity } from '@/domain/cards';
import type { Me } from '@/domain/user';
import { useSending } from '../sending/useSending';

export function useSendVosselViewModel(vossel: VosselEntity) {
  const { text, setText, search } = useNicknameSearch();
  const [recipient, setRecipient] = useState<Me>();
  const sending = useSending({
    isCardNamed: true,
    onFail: (error) => crashlytics().log(`sendVossel Error: ${String(error)}`),
  });

  const log = (event: string) => logEvent(event, cardProperties(vossel));
  const onOpen = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_RECIPIENT));
  useEffect(() => onOpen(), []);

  return {
    text,
    search,
    recipient,
    setRecipient,
    sending,
    onChangeText: (next: string) => {
      // Another text brings other results, so somebody picked from the earlier ones must not stay
      // chosen while out of sight.
      setRecipient(undefined);
      setText(next);
    },
    onPressSend: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_RECIPIENT_CTA);
      Keyboard.dismiss();
      // Without a recipient the press is still logged, but nothing is sent.
      if (recipient) sending.begin({ vossel, recipient });
    },
  };
}
