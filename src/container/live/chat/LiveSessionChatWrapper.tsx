/*
 * Lays out the chat of a broadcast: a surface for taps, the messages or a shade, and the field to
 * write in. `useWatchedChannel` has to report the channel ready before anything is drawn. In a
 * live chat the surface and the list share one tap handler, and sending brings the list back to
 * its newest line through a ref. A recorded chat has neither surface nor field, and lets a press
 * on a sender open the profile.
 */
import { useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import { tavioColors } from '@/design-system/tokens';
import type { ChatChannel } from '@/platform/chat';
import { leavesFocus } from '@/platform/keyboard';
import type { FadingProps, FadingStyle, SendLogEvent } from './chatParts';
import { EnableMoveToToOtherUserProfileContext } from './EnableMoveToToOtherUserProfileContext';
import type { LiveMessageListHandle } from './LiveMessageList';
import { MessageInputContainer } from './MessageInputContainer';
import { MessageListContainer } from './MessageListContainer';
import { useWatchedChannel } from './useWatchedChannel';

/**
 * The share of the window's height that a live list takes: in a window 800 high it gets 280.
 */
const PART_OF_WINDOW = 0.35;

interface LiveSessionChatWrapperProps {
  /** The caller connects and leaves it. */
  channel: ChatChannel;
  /** Without the chat only a shade stays behind the field. */
  isChatOn: boolean;
  setIsChatOn: (isChatOn: boolean) => void;
  /**
   * Fades the messages only, while `pauseOverlayPointerEvents` goes to the controls: the field's
   * row and the button that scrolls down.
   */
  chatContainerAnimatedStyle: FadingStyle;
  pauseOverlayPointerEvents: FadingProps;
  /** A tap beside the chat's buttons, while the keyboard is down. */
  handlePauseOverlay: () => void;
  sendLogEvent?: SendLogEvent;
  /** The chat of a broadcast that is over: to read, and to open the profiles of who wrote. */
  isClipChatView?: boolean;
  isInPipMode?: boolean;
  /** Something above the chat waits for touches. */
  isBlockPauseOverlay?: boolean;
}

/** The chat of a broadcast, over the live video or beside the recorded one. */
export function LiveSessionChatWrapper({
  channel,
  isChatOn,
  setIsChatOn,
  chatContainerAnimatedStyle,
  pauseOverlayPointerEvents,
  handlePauseOverlay,
  sendLogEvent,
  isClipChatView = false,
  isInPipMode = false,
  isBlockPauseOverlay = false,
}: LiveSessionChatWrapperProps) {
  const isReady = useWatchedChannel(channel);
  const isKeyboardVisible = useKeyboardVisible();
  const { height } = useWindowDimensions();
  const list = useRef<LiveMessageListHandle>(null);
  // All hooks stand above this return, as they must run at every render. Returning null also
  // unmounts the list and the field, so their local state, such as the field's focus flag, begins
  // anew when the chat comes back.
  if (isInPipMode || !isReady) return null;

  // While the keyboard is up, a tap only closes it; the next one reaches `handlePauseOverlay`.
  const press = () => {
    if (isKeyboardVisible) Keyboard.dismiss();
    else handlePauseOverlay();
  };
  // `box-none` lets touches pass through the container itself but not its children. The row's
  // `style` comes after the spread and would replace the one in `pauseOverlayPointerEvents`, which
  // is why that one is merged in by hand. `onSend` allows for a missing list: with the chat off
  // none is mounted, and one that mounts later begins at its newest line anyway.
  return (
    <EnableMoveToToOtherUserProfileContext value={isClipChatView}>
      <KeyboardAvoidingContainer
        keyboardVerticalAndroidOffset={0}
        customBehavior={{ android: 'padding' }}
        pointerEvents="box-none"
        style={styles.area}
      >
        {!isClipChatView && (
          <Pressable
            {...leavesFocus}
            accessible={false}
            tabIndex={-1}
            onPress={press}
            style={[styles.background, isBlockPauseOverlay && styles.untouchable]}
          />
        )}
        {isChatOn ? (
          <MessageListContainer
            ref={list}
            channel={channel}
            messageListHeight={height * PART_OF_WINDOW}
            onPress={press}
            isClipChatView={isClipChatView}
            chatContainerAnimatedStyle={chatContainerAnimatedStyle}
            pauseOverlayPointerEvents={pauseOverlayPointerEvents}
            sendLogEvent={sendLogEvent}
          />
        ) : (
          <View style={styles.shade}>
            <EdgeGradient position="bottom" height={96} />
          </View>
        )}
        {!isClipChatView && (
          <View style={styles.inputBand}>
            <Animated.View
              {...pauseOverlayPointerEvents}
              style={[styles.inputRow, pauseOverlayPointerEvents.style]}
            >
              <MessageInputContainer
                channel={channel}
                setIsChatOn={setIsChatOn}
                onSend={() => list.current?.returnToNewest()}
                sendLogEvent={sendLogEvent}
              />
            </Animated.View>
          </View>
        )}
      </KeyboardAvoidingContainer>
    </EnableMoveToToOtherUserProfileContext>
  );
}

/**
 * `untouchable` keeps the background's place in the layout and only lets touches through. The `99`
 * added to the band's colour is its alpha in hex, 153 of 255 or 60 percent, so `Mono900` has to be
 * a colour of six hex digits.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', alignItems: 'flex-start' },
  background: { flex: 1, width: '100%' },
  untouchable: { pointerEvents: 'none' },
  shade: { width: '100%', height: 96, pointerEvents: 'none' },
  inputBand: { width: '100%', backgroundColor: `${tavioColors.Mono900}99` },
  inputRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 60,
    paddingHorizontal: 16,
  },
});
