/*
 * Puts the sheet together while it is visible: a header to drag it by, the content of one tab, and
 * the comment bar. `useBottomSheetMotion` slides it in and out, and the contents get `isOpen` so
 * that they can put off heavy drawing until the slide is over. List and bar are linked here: the
 * bar scrolls the list through a shared ref, and its measured height becomes the room the list
 * leaves. Closing first plays the slide, and only then is `onCloseBottomSheet` called, upon which
 * the parent has to hide the sheet.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { useDialogStore } from '@/design-system/overlays/dialog';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { LiveClipComment } from '@/domain/liveClips';
import type { LiveVideoBottomSheetProps } from '../contracts';
import { CommentBar } from './CommentBar';
import { LiveVideoBottomSheetChatContent } from './LiveVideoBottomSheetChatContent';
import { LiveVideoBottomSheetCommentContent } from './LiveVideoBottomSheetCommentContent';
import { LiveVideoBottomSheetHeader } from './LiveVideoBottomSheetHeader';
import type { SheetTab } from './tabs';
import { useBottomSheetMotion } from './useBottomSheetMotion';

/** The comments on a replay and the chat of its broadcast, below the video. */
export function LiveVideoBottomSheet({
  isBottomSheetVisible,
  ...props
}: LiveVideoBottomSheetProps) {
  // Kept above `OpenSheet`, which is unmounted whenever the sheet is hidden. The chosen tab is
  // therefore still there at the next opening, while the motion starts afresh.
  const [selectedTab, setSelectedTab] = useState<SheetTab>('COMMENT');
  if (!isBottomSheetVisible) return null;
  return <OpenSheet {...props} selectedTab={selectedTab} setSelectedTab={setSelectedTab} />;
}

interface OpenSheetProps extends Omit<LiveVideoBottomSheetProps, 'isBottomSheetVisible'> {
  selectedTab: SheetTab;
  setSelectedTab: (tab: SheetTab) => void;
}

function OpenSheet({
  liveClip,
  onCloseBottomSheet,
  bottomSheetTranslateY,
  selectedCommentSortOption: order,
  setSelectedCommentSortOption,
  onSendComment,
  onTimeMarkerPress,
  selectedTab,
  setSelectedTab,
}: OpenSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // `isOpen` turns true when a slide up has run to its end. A drag in the middle of it cancels the
  // slide, and then the next complete one sets it. It doesn't turn false again while the sheet is
  // mounted.
  const { isOpen, close, drag, place, panelStyle, footStyle } = useBottomSheetMotion({
    translateY: bottomSheetTranslateY,
    onClosed: onCloseBottomSheet,
  });
  const commentList = useRef<FlashListRef<LiveClipComment>>(null);
  const [barHeight, setBarHeight] = useState(0);
  // Both are needed for the chat. `selectedTab` itself is left alone when one is lost, so a fan
  // who had chosen the chat gets it back once both hold again.
  const isChatTabVisible = liveClip.channel.isConnected && liveClip.showComments;
  // The fan may leave the channel while they read its chat.
  const tab = isChatTabVisible ? selectedTab : 'COMMENT';

  useFocusBackHandler(() => {
    // A dialog has to be answered, unless it waits behind this page.
    const { isVisible, page } = useDialogStore.getState();
    // With a visible dialog whose page is focused, or that has no page, the sheet stays. The press
    // is claimed in either case, so it never leaves the screen from here. During the slide out,
    // `close` does nothing more.
    if (!isVisible || page?.isFocused() === false) close();
    return true;
  });

  // The panel's box is shifted down by the top inset. With a screen of 800, a band of 250 and an
  // inset of 50, it is 500 high and runs from 300 to 800 when open. The bar is a sibling and not a
  // child, since it is placed from the foot of the screen and has its own style for the motion.
  return (
    <>
      <Animated.View style={[styles.panel, place, { paddingBottom: bottom }, panelStyle]}>
        <GestureDetector gesture={drag}>
          <View>
            <LiveVideoBottomSheetHeader
              isChatTabVisible={isChatTabVisible}
              liveClip={liveClip}
              selectedTab={tab}
              setSelectedTab={setSelectedTab}
              selectedCommentSortOption={order}
              setSelectedCommentSortOption={setSelectedCommentSortOption}
            />
          </View>
        </GestureDetector>
        {tab === 'CHAT' ? (
          <LiveVideoBottomSheetChatContent liveClip={liveClip} isAnimationComplete={isOpen} />
        ) : (
          <LiveVideoBottomSheetCommentContent
            liveClip={liveClip}
            order={order}
            onTimeMarkerPress={onTimeMarkerPress}
            isAnimationComplete={isOpen}
            listRef={commentList}
            barHeight={barHeight}
          />
        )}
      </Animated.View>
      {tab === 'COMMENT' && (
        <CommentBar
          liveClipId={liveClip.id}
          order={order}
          onSendComment={onSendComment}
          scrollToTop={() => commentList.current?.scrollToTop({ animated: true })}
          onHeight={setBarHeight}
          motionStyle={footStyle}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    backgroundColor: tavioColors.Mono750,
  },
});
