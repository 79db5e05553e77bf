/*
 * Stacks the player, the chat or membership prompt, the buttons and the end overlay into one
 * screen. State and actions come from the view model, the pause fading from the overlay hook, and
 * this component hands both down to its children. The player reports back through callbacks for
 * the end, the notice and picture-in-picture, and those values decide what is drawn here. In
 * picture-in-picture the buttons, edges and prompt are unmounted, while the player, the chat
 * wrapper and the like layer stay in the tree.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { useIsVideoAudible } from '@/design-system/hooks/useAudibleVideos';
import { tavioColors } from '@/design-system/tokens';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { leavesFocus } from '@/platform/keyboard';
import { LiveSessionChatWrapper } from '../chat';
import { LiveSessionArtistLikeButton, LiveSessionNotificationButton } from '../panels';
import { LivestreamPlayer } from '../player/LivestreamPlayer';
import { LikeLayer } from './LikeLayer';
import { LiveSessionEndOverlay } from './LiveSessionEndOverlay';
import { LiveSessionPauseOverlay } from './LiveSessionPauseOverlay';
import { LivestreamActionButtonRow } from './LivestreamActionButtonRow';
import { MembershipPrompt } from './membership/MembershipPrompt';
import { useLiveSessionOverlayAnimation } from './useLiveSessionOverlayAnimation';
import { useLiveSessionViewModel } from './useLiveSessionViewModel';

interface LiveSessionViewerProps {
  liveSessionInfo: LiveSessionInfo;
  /**
   * Goes to the view model and also straight to the end overlay, whose close button therefore
   * doesn't pass through `model.leave` as the one in the button row does.
   */
  onClose: () => void;
}

/** The show over the whole screen, and above it what the fan reads, writes and presses. */
export function LiveSessionViewer({ liveSessionInfo, onClose }: LiveSessionViewerProps) {
  const model = useLiveSessionViewModel(liveSessionInfo, onClose);
  const { channel, notice, likes, sendLogEvent, isInPiPMode } = model;
  // The two styles taken out here are used by the player and the pause bar. What remains in
  // `overlay` is spread into the chat wrapper, so a new field returned by the hook reaches the
  // chat as a prop.
  const { pauseOverlayAnimatedStyle, pauseButtonAnimatedStyle, ...overlay } =
    useLiveSessionOverlayAnimation();
  // Holds a style as well as other view props. Where it is spread below, its style has to be
  // merged again by hand, because a later `style` prop replaces the spread one.
  const { pauseOverlayPointerEvents } = overlay;
  // Either animation is enough to block the pause overlay. The chat receives the same flag, so a
  // tap there and a tap on the bare screen can follow one rule.
  const isLikeShown = likes.isShowRevealAnimation || likes.isRevealedLikeAnimation;
  // Whoever taps the heart twice means the heart.
  const handlePauseOverlay = () => {
    // This guarded version is also passed to the chat after `{...overlay}`. That order matters:
    // the other way round, the unguarded handler from the hook would win.
    if (!isLikeShown) overlay.handlePauseOverlay();
  };
  // With insets of 59 and 34, the top buttons begin at 127, the dark strip at the foot is 34 high
  // and the chat area ends 34 above the lower edge.
  const { top, bottom } = useSafeAreaInsets();
  // `isConnected` chooses between the chat and the membership prompt. The chat also needs the
  // model's `channel`, so a connected fan without one sees neither.
  const { isConnected, name: memberName } = liveSessionInfo.channel;

  // Order is depth here. The full-screen Pressable lies above the player but below the chat and
  // the buttons, so they get their touches first, and `box-none` on the chat area lets taps on its
  // empty parts fall through to it. `useIsVideoAudible` is called inside the props of the player,
  // which is drawn unconditionally; under a condition it would break the order of hooks.
  return (
    <View style={styles.screen}>
      <LivestreamPlayer
        call={model.call}
        liveSessionInfo={liveSessionInfo}
        // Nobody can listen to two shows.
        isSilent={useIsVideoAudible()}
        pauseOverlayAnimatedStyle={pauseOverlayAnimatedStyle}
        showLiveSessionEndOverlay={model.noteEnd}
        onNoticeChanged={model.setNotice}
        onPictureInPictureChanged={model.setIsInPiPMode}
        isInPiPMode={isInPiPMode}
      />
      {!isInPiPMode && (
        <>
          <EdgeGradient position="top" height={96} color={`${tavioColors.Mono900}4D`} />
          <View style={[styles.foot, { height: bottom }]} />
          <LiveSessionPauseOverlay {...pauseButtonAnimatedStyle} />
          <Pressable
            {...leavesFocus}
            accessible={false}
            tabIndex={-1}
            onPress={handlePauseOverlay}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}

      <View style={[styles.chat, { bottom }]}>
        {isConnected && channel && (
          <LiveSessionChatWrapper
            {...overlay}
            handlePauseOverlay={handlePauseOverlay}
            channel={channel}
            isChatOn={model.isChatOn}
            setIsChatOn={model.setIsChatOn}
            sendLogEvent={sendLogEvent}
            isInPipMode={isInPiPMode}
            isBlockPauseOverlay={isLikeShown}
          />
        )}
        {!isConnected && !isInPiPMode && (
          <MembershipPrompt
            membership={model.membership}
            pauseOverlayPointerEvents={pauseOverlayPointerEvents}
          />
        )}
      </View>

      {!isInPiPMode && (
        <>
          <LivestreamActionButtonRow
            isChatOn={isConnected && model.isChatOn}
            onChatButtonClick={model.pressChat}
            onClose={model.leave}
          />
          <Animated.View
            {...pauseOverlayPointerEvents}
            style={[styles.topButtons, { top: top + 68 }, pauseOverlayPointerEvents.style]}
          >
            {notice && (
              <LiveSessionNotificationButton
                {...model.noticeMark}
                liveSessionNotice={notice}
                sendLogEvent={sendLogEvent}
              />
            )}
            {likes.artistLikeList.length > 0 && (
              <LiveSessionArtistLikeButton
                artistLikeList={likes.artistLikeList}
                memberName={memberName}
                sendLogEvent={sendLogEvent}
                isNew={likes.isNewArtistLike}
                setIsNew={likes.setIsNewArtistLike}
              />
            )}
          </Animated.View>
        </>
      )}
      {model.endedAt && (
        <LiveSessionEndOverlay
          liveSessionInfo={liveSessionInfo}
          endedAt={model.endedAt}
          onOverlayView={model.askHowItWas}
          onClose={onClose}
        />
      )}
      <LikeLayer likes={likes} memberName={memberName} sendLogEvent={sendLogEvent} />
    </View>
  );
}

/**
 * `chat` and `topButtons` lack one edge each, because it depends on the insets and is added
 * inline. In `foot` the suffix 0x99 is 153 of 255, an alpha of 60%.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: tavioColors.Mono900 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: `${tavioColors.Mono900}99`,
  },
  chat: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'box-none' },
  topButtons: {
    position: 'absolute',
    right: 16,
    left: 16,
    alignItems: 'flex-start',
    gap: 16,
  },
});
