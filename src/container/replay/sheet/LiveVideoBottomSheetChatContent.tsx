/*
 * Shows the recorded chat of a broadcast inside a section that offers a retry on failure. The
 * channel is asked for as soon as the tab is mounted, but the chat is drawn only when the sheet
 * has finished its slide, with a loading view until then.
 */
import { StyleSheet, View } from 'react-native';
import { LiveSessionChatWrapper, useChatWrapper } from '@/container/live';
import { ErrorOccurredContent, Section } from '@/design-system/components/failure';
import { PureLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';
import type { LiveClip } from '@/domain/liveClips';
import { useLogTabView } from './useLogTabView';

interface ChatContentProps {
  liveClip: LiveClip;
  isAnimationComplete: boolean;
}

/** What was written while the broadcast was on air. It fails without the replay. */
export function LiveVideoBottomSheetChatContent(props: ChatContentProps) {
  // Called outside the section, so the view is logged for the tab and not for each attempt at
  // loading the chat.
  useLogTabView(props.liveClip, 'chat');
  return (
    <Section failed={(retry) => <ErrorOccurredContent onRefresh={retry} />}>
      <RecordedChat {...props} />
    </Section>
  );
}

function RecordedChat({
  liveClip: { liveSessionId, chatChannelId },
  isAnimationComplete,
}: ChatContentProps) {
  const { channel, isChatOn, setIsChatOn } = useChatWrapper({ liveSessionId, chatChannelId });
  // Without a channel the tab stays empty, even without the loading view.
  if (!channel) return null;
  return (
    <View style={styles.chat}>
      {isAnimationComplete ? (
        <LiveSessionChatWrapper
          channel={channel}
          isChatOn={isChatOn}
          setIsChatOn={setIsChatOn}
          chatContainerAnimatedStyle={{}}
          pauseOverlayPointerEvents={{}}
          handlePauseOverlay={() => {}}
          isClipChatView
        />
      ) : (
        <PureLoading containerStyle={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1 },
  loading: { backgroundColor: tavioColors.Mono750 },
});
