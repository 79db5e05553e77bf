/*
 * Holds the comment input at the foot of the screen, moved by the style its parent passes in. It
 * reports its height upwards, so that the list can leave room for it, and passes each comment on
 * before it has the list scrolled to its top. Focus in the input puts a dimming layer over the
 * rest, and a press on that layer takes the focus away again.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { KeyboardStickyView } from '@/platform/keyboard';
import { CommentInput } from '../comments';
import type { CommentInputHandle, SendComment } from '../contracts';
import type { CommentListId } from '../data/commentList';
import { useGetLiveClipCommentList } from '../data/useGetLiveClipCommentList';

const SCROLL_DELAY = 100;

interface CommentBarProps extends CommentListId {
  onSendComment: SendComment;
  scrollToTop: () => void;
  onHeight: (height: number) => void;
  /** Brings it up with the sheet. */
  motionStyle: AnimatedStyle<ViewStyle>;
}

/** Where the fan writes, below the comments. While they do, all the rest is dimmed. */
export function CommentBar({
  onSendComment,
  scrollToTop,
  onHeight,
  motionStyle,
  ...list
}: CommentBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { commentList } = useGetLiveClipCommentList(list);
  const input = useRef<CommentInputHandle>(null);
  const [isWriting, setIsWriting] = useState(false);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The timer must not outlive the bar, or it would scroll for a tab or sheet that has been left.
  useEffect(() => () => clearTimeout(scrolling.current), []);

  // Until the comments are there, nothing is drawn and no height is reported. The hooks stand
  // above this line because their number must not change between renders.
  if (!commentList) return null;

  const send: SendComment = (text, seconds) => {
    const sending = onSendComment(text, seconds);
    // A second comment within the 100 ms starts the wait again, so two quick ones lead to one
    // scroll. The scroll doesn't depend on how the sending turns out.
    clearTimeout(scrolling.current);
    scrolling.current = setTimeout(scrollToTop, SCROLL_DELAY);
    return sending;
  };

  // The foot already stands `bottom` above the screen's edge, and the opened offset takes that
  // back. With an inset of 34 and a keyboard of 300, the bar rises by 266 and rests on the
  // keyboard.
  return (
    <>
      {isWriting && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={() => input.current?.blur()}
          style={styles.dim}
        />
      )}
      <Animated.View style={[styles.foot, { bottom }, motionStyle]}>
        <KeyboardStickyView offset={{ closed: 0, opened: bottom }}>
          <View
            onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
            style={styles.bar}
          >
            <CommentInput ref={input} onSend={send} onFocus={setIsWriting} />
          </View>
        </KeyboardStickyView>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  // Both lie above the video too.
  dim: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: tavioColors.Dim70Black },
  foot: {
    position: 'absolute',
    zIndex: 2,
    alignSelf: 'center',
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
  },
  bar: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: tavioColors.Mono750 },
});
