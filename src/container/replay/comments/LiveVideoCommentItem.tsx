/*
 * Draws one row of a replay's comments and keeps no state of its own: a press hands the comment,
 * or its time, to a callback, and the row changes when it is given another comment. Since memo
 * compares the props one by one, a row is spared a render only if the list passes the same
 * callbacks as before.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CommentAge, CommentMoreButton } from '@/container/comments';
import { LikeButton } from '@/design-system/components/buttons';
import { ProfileImage } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { LiveClipComment } from '@/domain/liveClips';
import { formatDuration } from '@/utils/time';

interface LiveVideoCommentItemProps {
  /**
   * likeComment puts a new object in place of the liked comment and keeps the others, which is
   * what memo needs to tell them apart.
   */
  comment: LiveClipComment;
  /**
   * Gets the time as it was stored, while the row shows it rounded down: a timeMarker of 75.8 is
   * displayed as second 75 and passed on as 75.8. Without this callback a press does nothing.
   */
  onTimeMarkerPress?: (seconds: number) => void;
  onProfilePress: (comment: LiveClipComment) => void;
  /**
   * The comment still says how things stood before the press, so the receiver has to turn
   * isLikedByMe round.
   */
  onLike: (comment: LiveClipComment) => void;
  /** The fan wants to delete their own comment, or to report it. They have not confirmed it yet. */
  onChooseAction: (comment: LiveClipComment) => void;
}

/** What somebody wrote about a moment of the replay. A press on the time leads there. */
export const LiveVideoCommentItem = memo(function LiveVideoCommentItem({
  comment,
  onTimeMarkerPress,
  onProfilePress,
  onLike,
  onChooseAction,
}: LiveVideoCommentItemProps) {
  const { nickname, profileImageUrl, timeMarker, createdAt, likeCount, isLikedByMe } = comment;
  const openProfile = () => onProfilePress(comment);

  // The time is a Text inside the comment's Text, so that the words follow it on the same line and
  // wrap beneath it.
  return (
    <View style={styles.row}>
      <Pressable role="button" aria-label={nickname} onPress={openProfile}>
        <ProfileImage url={profileImageUrl} size={32} />
      </Pressable>
      <View style={styles.block}>
        <View style={styles.nameRow}>
          <Pressable role="button" hitSlop={8} onPress={openProfile} style={styles.name}>
            <Text numberOfLines={1} style={tavioTypography.CaptionSB12}>
              {nickname}
            </Text>
          </Pressable>
          <CommentAge since={createdAt} />
        </View>
        <Text style={tavioTypography.BodyR14}>
          <Text role="link" onPress={() => onTimeMarkerPress?.(timeMarker)} style={styles.marker}>
            {formatDuration(Math.floor(timeMarker))}
          </Text>{' '}
          {comment.comment}
        </Text>
        <View style={styles.like}>
          <LikeButton
            isLiked={isLikedByMe}
            count={likeCount}
            heartColor="Mono400"
            countColor="Mono400"
            onPress={() => onLike(comment)}
          />
        </View>
      </View>
      <CommentMoreButton isMine={comment.isAuthor} onChoose={() => onChooseAction(comment)} />
    </View>
  );
});

/**
 * The block takes the width that the picture and the menu leave. In it the name may shrink, so
 * that a long one is cut to its single line and the age keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingLeft: 16, paddingRight: 8 },
  block: { flex: 1, gap: 4 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  marker: {
    ...tavioTypography.BodyM14,
    color: tavioColors.Violet300,
    textDecorationLine: 'underline',
  },
  like: { flexDirection: 'row', marginTop: 4 },
});
