/*
 * Chooses between the two lists of a chat: the recorded one, which fills its place, and the live
 * one, which has a fixed height over a gradient. Both get the same channel and fading style, but
 * only the recorded list opens at the first unread message, whose id is kept from the first
 * render.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { PureLoading } from '@/design-system/overlays/loading';
import type { ChatChannel } from '@/platform/chat';
import type { FadingProps, FadingStyle, SendLogEvent } from './chatParts';
import { LiveMessageList, type LiveMessageListHandle } from './LiveMessageList';
import { RecordedMessageList } from './RecordedMessageList';

interface MessageListContainerProps {
  /** Of a live chat. */
  ref?: Ref<LiveMessageListHandle>;
  channel: ChatChannel;
  /** A recorded chat fills its place. */
  messageListHeight: number;
  onPress: () => void;
  isClipChatView: boolean;
  chatContainerAnimatedStyle: FadingStyle;
  pauseOverlayPointerEvents: FadingProps;
  sendLogEvent?: SendLogEvent;
}

export function MessageListContainer({
  ref,
  channel,
  messageListHeight,
  onPress,
  isClipChatView,
  chatContainerAnimatedStyle,
  pauseOverlayPointerEvents,
  sendLogEvent,
}: MessageListContainerProps) {
  // It counts as read as soon as it is open.
  const [firstUnreadId] = useState(channel.state.firstUnreadId);

  // A recorded chat has no use for the ref, the height, `onPress` or the button's props. `Section`
  // stands around the list to show the loading view while it waits, and a view with a retry when
  // it fails.
  if (isClipChatView) {
    return (
      <Animated.View style={[styles.whole, chatContainerAnimatedStyle]}>
        <Section
          waiting={<PureLoading containerStyle={styles.clear} />}
          failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
        >
          <RecordedMessageList channel={channel} firstId={firstUnreadId} />
        </Section>
      </Animated.View>
    );
  }
  // One height serves the frame, the gradient and the list, whose faded edge is worked out from
  // it, so the three have to change together. The fading style goes to the list alone; the
  // gradient behind it stays as it is.
  return (
    <View style={[styles.live, { height: messageListHeight }]}>
      <EdgeGradient position="bottom" height={messageListHeight} />
      <LiveMessageList
        ref={ref}
        channel={channel}
        height={messageListHeight}
        onPress={onPress}
        listStyle={chatContainerAnimatedStyle}
        buttonProps={pauseOverlayPointerEvents}
        sendLogEvent={sendLogEvent}
      />
    </View>
  );
}

/**
 * `clear` keeps the loading view from covering what lies behind the chat.
 */
const styles = StyleSheet.create({
  whole: { flex: 1, width: '100%' },
  live: { width: '100%' },
  clear: { backgroundColor: 'transparent' },
});
