/*
 * Sends the message, or tells how long slow mode still lasts if the fan has to wait. Being offline
 * or having nothing to send disables the button, whereas a wait leaves it pressable.
 */
import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { ChatSendIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { leavesFocus } from '@/platform/keyboard';
import { reachability } from '@/platform/reachability';
import type { SendLogEvent } from './chatParts';
import { useCooldown } from './useCooldown';

interface SendButtonProps {
  /** There is nothing to send. */
  disabled: boolean;
  /** How many seconds slow mode still keeps the fan from sending. */
  cooldown?: number;
  send: () => void;
  setIsChatOn?: (isChatOn: boolean) => void;
  sendLogEvent?: SendLogEvent;
}

export function SendButton({
  disabled,
  cooldown = 0,
  send,
  setIsChatOn,
  sendLogEvent,
}: SendButtonProps) {
  const { t } = useTranslation();
  const { showCooldownToast } = useCooldown();
  // Only a definite `false` counts as offline, so the button stays usable while the connection is
  // unknown.
  const isOffline = useSyncExternalStore(
    reachability.onChange,
    () => reachability.isConnected() === false,
  );
  // `cooldown` is left out on purpose of this: a disabled button would get no press, and the toast
  // with the wait would never show.
  const isDisabled = disabled || isOffline;

  // Either way the chat is turned on first. With a `cooldown` of 12 the press logs the lock, shows
  // the toast for 12 and returns before `send`; with 0 it sends and then logs that.
  const press = () => {
    setIsChatOn?.(true);
    if (cooldown > 0) {
      sendLogEvent?.(ANALYTICS_EVENT_KEY.VIEW_LIVE_CHAT_LOCK);
      return showCooldownToast(cooldown);
    }
    send();
    sendLogEvent?.(ANALYTICS_EVENT_KEY.CLICK_LIVE_CHAT_SEND);
  };

  return (
    <Pressable
      {...leavesFocus}
      role="button"
      aria-label={t('MODAL_SEND_POLICY_CTA')}
      disabled={isDisabled}
      onPress={press}
      style={styles.button}
    >
      {({ pressed }) => <ChatSendIcon color={colourOf(isDisabled, pressed)} />}
    </Pressable>
  );
}

/**
 * Disabled wins over pressed, so a press that is under way when the connection drops turns grey
 * too.
 */
function colourOf(isDisabled: boolean, isPressed: boolean) {
  if (isDisabled) return tavioColors.Mono500;
  return isPressed ? tavioColors.Violet700 : tavioColors.Violet500;
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
