/*
 * Shows up to two like animations above the rest of the viewer, each switched by its own flag in
 * `likes`, so both may be mounted together. The state stays with the caller: the finish and press
 * handlers come from the same `likes` object and are passed straight through.
 */
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import type { SendLogEvent } from '../chat';
import { ArtistLikeAnimation, ArtistLikeRevelLottie } from '../panels';
import type { useArtistLike } from './useArtistLike';

interface LikeLayerProps {
  likes: ReturnType<typeof useArtistLike>;
  memberName: string;
  sendLogEvent: SendLogEvent;
}

/** What a fan sees when the member likes their message. */
export function LikeLayer({ likes, memberName, sendLogEvent }: LikeLayerProps) {
  const isKeyboardVisible = useKeyboardVisible();
  // `box-none` lets touches outside the animations reach what lies below this full-screen layer.
  // For an empty list `at(-1)` gives undefined, so the animation then gets no message id.
  return (
    <KeyboardAvoidingContainer pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {likes.isRevealedLikeAnimation && (
        <ArtistLikeAnimation
          handleLikeAnimationFinish={likes.handleLikeAnimationFinish}
          memberName={memberName}
          isKeyboardVisible={isKeyboardVisible}
          sendLogEvent={sendLogEvent}
          messageId={likes.artistLikeList.at(-1)?.id}
        />
      )}
      {likes.isShowRevealAnimation && (
        <ArtistLikeRevelLottie handleRevelLottiePress={likes.handleRevelLottiePress} />
      )}
    </KeyboardAvoidingContainer>
  );
}
