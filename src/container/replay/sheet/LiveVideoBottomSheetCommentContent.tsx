/*
 * Shows the comments of a replay in the chosen order and loads further pages as the end of the
 * list comes near. Fetching starts at mount, while the sheet is still sliding, but rows are drawn
 * only when both the comments and the end of the slide are there. The presses on a row go to
 * `useLiveVideoCommentActions`, whose state in turn decides on the busy view and the heart
 * animation laid over the list.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoComments } from '@/container/comments';
import { ANIM_HEART } from '@/design-system/assets/animations';
import { ErrorOccurredContent } from '@/design-system/components/failure';
import { FullScreenLottie } from '@/design-system/components/fullScreen';
import { LongList } from '@/design-system/components/longList';
import { PureLoading, TavioLoading } from '@/design-system/overlays/loading';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { tavioColors } from '@/design-system/tokens';
import type { LiveClip, LiveClipComment, LiveClipCommentOrder } from '@/domain/liveClips';
import { LiveVideoCommentItem, useLiveVideoCommentActions } from '../comments';
import { useGetLiveClipCommentList } from '../data/useGetLiveClipCommentList';
import { useLogTabView } from './useLogTabView';

interface CommentContentProps {
  liveClip: LiveClip;
  order: LiveClipCommentOrder;
  onTimeMarkerPress: (seconds: number) => void;
  isAnimationComplete: boolean;
  /**
   * Owned by the parent, which scrolls through it after a comment is sent. It holds no list while
   * the loading view, the failure or the empty state is shown, so every use has to allow for null.
   */
  listRef: RefObject<FlashListRef<LiveClipComment> | null>;
  /** What the comment input covers of the list. */
  barHeight: number;
}

export function LiveVideoBottomSheetCommentContent({
  liveClip,
  order,
  onTimeMarkerPress,
  isAnimationComplete,
  listRef,
  barHeight,
}: CommentContentProps) {
  useLogTabView(liveClip, 'comment');
  const comments = useGetLiveClipCommentList({ liveClipId: liveClip.id, order });
  const actions = useLiveVideoCommentActions({
    liveClipId: liveClip.id,
    order,
    member: liveClip.channel.name,
  });

  // The order for which the list was last scrolled. It starts as the current one, so mounting
  // doesn't scroll, and only a real change of the order does.
  const shownOrder = useRef(order);
  useEffect(() => {
    if (shownOrder.current === order) return;
    shownOrder.current = order;
    listRef.current?.scrollToTop({ animated: true });
  }, [order, listRef]);

  const { commentList, hasFailed, retry } = comments;
  // Failure comes before the wait for the slide, so it can show while the sheet is still moving.
  // Below the wait, a first load that failed without any comments would look like endless loading.
  if (hasFailed) return <ErrorOccurredContent onRefresh={retry} />;
  if (!commentList || !isAnimationComplete) {
    return (
      <View style={styles.content}>
        <PureLoading containerStyle={styles.loading} />
      </View>
    );
  }
  // The bar lies over the foot of the sheet, and the margin ends the list above it. With a bar of
  // 56, the list stops 56 higher. Until the bar has been measured, the margin is 0.
  return (
    <View style={[styles.content, styles.list, { marginBottom: barHeight }]}>
      {commentList.length === 0 ? (
        <NoComments />
      ) : (
        <LongList
          ref={listRef}
          data={commentList}
          keyExtractor={({ id }) => `${id}`}
          renderItem={({ item }) => (
            <View style={comments.isChanging && styles.changing}>
              <LiveVideoCommentItem
                comment={item}
                onTimeMarkerPress={onTimeMarkerPress}
                onProfilePress={actions.openProfile}
                onLike={actions.like}
                onChooseAction={actions.askAbout}
              />
            </View>
          )}
          onEndReached={() => void comments.fetchNextCommentListPage()}
          endWithin={0.5}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.rows}
        />
      )}
      {actions.isBusy && <TavioLoading />}
      {actions.isHeartPlaying && (
        <OverlayPortal>
          <FullScreenLottie source={ANIM_HEART} onAnimationFinish={actions.endHeart} />
        </OverlayPortal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  loading: { backgroundColor: tavioColors.Mono750 },
  list: { borderBottomWidth: 1, borderBottomColor: tavioColors.Mono650 },
  rows: { paddingTop: 8, paddingBottom: 40 },
  changing: { opacity: 0.4 },
});
