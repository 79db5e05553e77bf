/*
 * Shows the live chat as an upside-down list and decides from the scroll position whether the fan
 * still follows it. Each scroll event either holds or releases the messages of `useLiveMessages`,
 * and `isHeld` in turn shows the button that leads back. That button and the parent, through the
 * ref, share one way back to the newest line. A short tap goes to the parent instead of the list.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { fadedFrame, fadedList } from '@/design-system/chat/edgeFade';
import { useStreamChatTheme } from '@/design-system/chat/streamChatTheme';
import type { ChatChannel, ChatMessage } from '@/platform/chat';
import { leavesFocus } from '@/platform/keyboard';
import type { FadingProps, FadingStyle, SendLogEvent } from './chatParts';
import { CustomScrollToBottomButton } from './CustomScrollToBottomButton';
import { groupPlaceOf } from './groupPlace';
import { MessageContent } from './MessageContent';
import { useLiveMessages } from './useLiveMessages';

/** Whoever has scrolled back less still follows the chat. */
const AT_NEWEST = 20;

export interface LiveMessageListHandle {
  /** Where the fan's own message comes in. */
  returnToNewest(): void;
}

interface LiveMessageListProps {
  ref?: Ref<LiveMessageListHandle>;
  channel: ChatChannel;
  height: number;
  /** A tap, not the end of a scroll. */
  onPress: () => void;
  listStyle: FadingStyle;
  buttonProps: FadingProps;
  sendLogEvent?: SendLogEvent;
}

/** The chat of a broadcast that is on air. It begins at its newest line, and melts away at its top. */
export function LiveMessageList({
  ref,
  channel,
  height,
  onPress,
  listStyle,
  buttonProps,
  sendLogEvent,
}: LiveMessageListProps) {
  const theme = useStreamChatTheme();
  const list = useRef<FlatList<ChatMessage>>(null);
  const { messages, isHeld, hold, release, loadOlder } = useLiveMessages(channel);

  // A touch that lasts over 200 ms or moves over 5 points up or down fails as a tap, so scrolling
  // doesn't set off `onPress`. `runOnJS` is needed because `onPress` is an ordinary function of
  // the JS thread.
  const tap = Gesture.Tap()
    .maxDuration(200)
    .maxDeltaY(5)
    .runOnJS(true)
    .onEnd((_event, isTap) => {
      if (isTap) onPress();
    });
  // In an inverted list offset 0 is the newest line, and the offset grows towards older ones. At
  // 21 the messages are held; at 20 or less they are released.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.contentOffset.y > AT_NEWEST) hold();
    else release();
  };
  // The jump isn't animated: on its way down an animated one would report offsets above
  // `AT_NEWEST`, and `followScroll` would hold the messages again. `release` is called directly
  // because a list that is already at 0 may send no scroll event.
  const returnToNewest = () => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    release();
  };
  // Without a dependency list the handle is renewed at every render, so the parent reaches the
  // current `release`.
  useImperativeHandle(ref, () => ({ returnToNewest }));

  // The data runs from newest to oldest. For the line at index 4 the one drawn above it is
  // therefore index 5 and the one below is index 3, and the end of the list is its top, where
  // older messages are loaded. Taps don't close the keyboard by themselves here; that is left to
  // `onPress`.
  return (
    <>
      <GestureDetector gesture={tap} touchAction="pan-y">
        <Animated.View style={[styles.list, fadedFrame, listStyle]}>
          <View {...(leavesFocus as object)} style={styles.list}>
            <FlatList
              ref={list}
              inverted
              data={messages}
              keyExtractor={({ id }) => id}
              renderItem={({ item, index }) => (
                <MessageContent
                  message={item}
                  place={groupPlaceOf(item, messages[index + 1], messages[index - 1])}
                />
              )}
              onScroll={followScroll}
              onEndReached={loadOlder}
              scrollEventThrottle={16}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="always"
              initialNumToRender={12}
              windowSize={7}
              contentContainerStyle={[theme.messageListContent, styles.content]}
              {...fadedList(height)}
            />
          </View>
        </Animated.View>
      </GestureDetector>
      <Animated.View {...buttonProps} style={[styles.button, buttonProps.style]}>
        <CustomScrollToBottomButton
          showNotification={isHeld}
          onPress={returnToNewest}
          sendLogEvent={sendLogEvent}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The list stands on its head: this is below the newest line.
  content: { paddingTop: 8 },
  button: { position: 'absolute', left: 0, right: 0, bottom: 8, alignItems: 'center' },
});
