/*
 * Holds the field for a chat message and chooses the button beside it. The text and its sending
 * belong to `useMessageComposer`; the end of slow mode comes from the channel and runs through a
 * countdown that swaps the plain button for the waiting one. A message can leave by the button or
 * by the keyboard's key, and each way checks slow mode for itself.
 */
import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, View } from 'react-native';
import { cutText } from '@/design-system/components/input/cutText';
import { useBlurWithKeyboard } from '@/design-system/components/input/useBlurWithKeyboard';
import { useStreamChatTheme } from '@/design-system/chat/streamChatTheme';
import { tavioColors } from '@/design-system/tokens';
import type { ChatChannel } from '@/platform/chat';
import { useCountdown } from '@/utils/useCountdown';
import type { SendLogEvent } from './chatParts';
import { CooldownTimer } from './CooldownTimer';
import { SendButton } from './SendButton';
import { useCooldown } from './useCooldown';
import { useMessageComposer } from './useMessageComposer';

/**
 * Applied by `cutText` at every change, so a longer text that is pasted in is cut before it
 * reaches the composer.
 */
const MAX_LENGTH = 200;

interface MessageInputContainerProps {
  channel: ChatChannel;
  setIsChatOn: (isChatOn: boolean) => void;
  onSend: () => void;
  sendLogEvent?: SendLogEvent;
}

/** Where a fan writes: one line, and the button that sends it. */
export function MessageInputContainer({
  channel,
  setIsChatOn,
  onSend,
  sendLogEvent,
}: MessageInputContainerProps) {
  const { t } = useTranslation();
  const theme = useStreamChatTheme();
  const input = useBlurWithKeyboard();
  const [isFocused, setIsFocused] = useState(false);
  const { text, setText, isEmpty, send } = useMessageComposer(channel, onSend);
  const { getRemainingTime, showCooldownToast } = useCooldown();
  // The snapshot returns the stored value as it is. A `Date` made in there would be a new object
  // at each read, which React takes for a change and renders again without end; so it is made
  // afterwards, for the countdown.
  const slowModeEndsAt = useSyncExternalStore(
    channel.subscribe,
    () => channel.state.slowModeEndsAt,
  );
  const { timeLeft } = useCountdown({
    endTime: slowModeEndsAt ? new Date(slowModeEndsAt) : undefined,
  });
  // Whole seconds, rounded down: 12,400 ms gives 12 and shows `CooldownTimer`, while 900 ms gives
  // 0 and brings `SendButton` back.
  const seconds = Math.floor(timeLeft / 1000);

  /** The keyboard's own key. */
  const submit = () => {
    // The key doesn't pass through the button's `disabled`, so an empty text has to be stopped
    // here. The wait is asked anew at the press instead of being taken from `seconds`.
    if (isEmpty) return;
    const remaining = getRemainingTime(slowModeEndsAt);
    if (remaining > 0) showCooldownToast(remaining);
    else send();
  };

  // Shared by both buttons, so that they differ in nothing but the wait.
  const button = { disabled: isEmpty, send, setIsChatOn, sendLogEvent };
  return (
    <View
      style={[styles.box, { borderColor: isFocused ? tavioColors.Mono400 : tavioColors.Mono500 }]}
    >
      <View style={[theme.inputRow, styles.row]}>
        <TextInput
          ref={input}
          value={text}
          placeholder={t('LIVE_SESSION_CHAT_INPUT_PLACEHOLDER')}
          placeholderTextColor={tavioColors.Mono400}
          selectionColor={tavioColors.Violet400}
          cursorColor={tavioColors.Violet400}
          returnKeyType="send"
          submitBehavior="submit"
          onChangeText={(next) => setText(cutText(next, MAX_LENGTH))}
          onSubmitEditing={submit}
          onFocus={() => {
            setIsFocused(true);
            // Focus alone turns a hidden chat on again, before anything is sent.
            setIsChatOn(true);
          }}
          onBlur={() => setIsFocused(false)}
          style={[theme.inputText, styles.input]}
        />
        {seconds > 0 ? <CooldownTimer {...button} seconds={seconds} /> : <SendButton {...button} />}
      </View>
    </View>
  );
}

/**
 * The sizes depend on each other. The height of 44 less borders of 1 and paddings of 3 leaves 36,
 * just the height of the send button; with the margins of 7 the box takes 58 of the 60 that the
 * row around it has.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 44,
    marginVertical: 7,
    paddingVertical: 3,
    paddingRight: 3,
    borderWidth: 1,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', flex: 1 },
  input: { flex: 1, minWidth: 0, height: '100%', textAlignVertical: 'center' },
});
