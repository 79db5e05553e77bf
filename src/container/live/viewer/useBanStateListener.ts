import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { streamClient } from '@/core/live/streamClient';
import type { ChatEvent } from '@/platform/chat';
import { ToastStatus, useToastStore } from '@/stores';
import { convertISO8601ToFormattedDate } from '@/utils/time';
import type { SendLogEvent } from '../chat';

const { chatClient } = streamClient;

interface BanListener {
  onClose: () => void;
  sendLogEvent: SendLogEvent;
}

/** Whoever is banned from the chat has to leave the broadcast at once. */
export function useBanStateListener({ onClose, sendLogEvent }: BanListener): void {
  const { t } = useTranslation();
  const receive = useEffectEvent(({ user, expiration }: ChatEvent) => {
    // Everybody in the channel hears of it.
    if (!user || user.id !== chatClient.userId) return;
    onClose();
    const date = expiration ? convertISO8601ToFormattedDate(expiration, 'yyyy.MM.dd HH:mm') : '';
    useToastStore.getState().showToast({
      type: ToastStatus.INFO,
      message: t('LIVE_SESSION_BANNED_TOAST_TEXT', { date }),
    });
    sendLogEvent(ANALYTICS_EVENT_KEY.BAN_LIVE_CHAT, { type: 'onair' });
  });
  useEffect(() => chatClient.on('user.banned', (event) => receive(event)), []);
}
