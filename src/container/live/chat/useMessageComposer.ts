import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useCheckLiveSessionBanStatus } from '@/container/rooms';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { SlowModeError, type ChatChannel } from '@/platform/chat';
import { isForbidden } from '@/platform/hosted/hostedService';
import { ToastStatus, useToastStore } from '@/stores';
import { useCooldown } from './useCooldown';

/** What somebody has begun to write outlives the view, which picture-in-picture builds anew. */
const drafts = new WeakMap<ChatChannel, string>();

export interface MessageComposer {
  text: string;
  setText: (text: string) => void;
  /** Nothing has been written yet. */
  isEmpty: boolean;
  /** Empties the field at once. A message that doesn't arrive comes back into it. */
  send: () => void;
}

export function useMessageComposer(channel: ChatChannel, onSend: () => void): MessageComposer {
  const { t } = useTranslation();
  const { getRemainingTime, showCooldownToast } = useCooldown();
  const { checkLiveSessionBan } = useCheckLiveSessionBanStatus();
  const ifStillHere = useIfStillHere();
  const [text, showText] = useState(() => drafts.get(channel) ?? '');

  const setText = (next: string) => {
    drafts.set(channel, next);
    showText(next);
  };

  const inform = (textKey: string) =>
    useToastStore.getState().showToast({ type: ToastStatus.INFO, message: t(textKey) });

  const explain = (failure: unknown) => {
    if (failure instanceof SlowModeError) {
      return showCooldownToast(getRemainingTime(channel.state.slowModeEndsAt));
    }
    if (!isForbidden(failure)) return inform('NETWORK_CONNECTION_ERROR_TOAST_TEXT');
    void checkLiveSessionBan().then(
      () => ifStillHere(() => inform('MIMORA_TOAST_LIKE_FAILED')),
      // The check itself says until when they are banned.
      () => undefined,
    );
  };

  return {
    text,
    setText,
    isEmpty: text.trim() === '',
    send: () => {
      setText('');
      onSend();
      channel.send(text.replace(/\r\n|\r|\n/g, ' ')).catch((failure: unknown) => {
        // By now they may be writing something else.
        if (!drafts.get(channel)) setText(text);
        ifStillHere(() => explain(failure));
      });
    },
  };
}
