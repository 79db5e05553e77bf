/*
 * Draws a comment with its picture, its text and a button for more, followed by its replies. Who
 * wrote it and whether it is hidden decide which of these appear and where a press leads. Profile
 * presses and the chosen action go up to the parent through callbacks; the translate functions are
 * made here, and the one for replies is handed to each reply.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CommentMoreButton } from '@/container/comments';
import { ProfileImage } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Comment } from '@/domain/rooms';
import { ChannelMark, RingedPicture } from '../../cards';
import type { OnPressProfileImage } from './commentProfile';
import { CommentText } from './CommentText';
import {
  useGetRoomPostCommentReplyTranslatedContents,
  useGetRoomPostCommentTranslatedContents,
} from './roomCommentTranslations';
import { RoomReply } from './RoomReply';

interface RoomCommentProps {
  postId: number;
  /** The fan has joined the channel of the member whose post it is. */
  isConnectedChannel: boolean;
  comment: Comment;
  onPressProfileImage: OnPressProfileImage;
  /** The fan wants to delete their own comment, or to report it. They have not confirmed it yet. */
  onPressActionButton: (comment: Comment) => void;
}

/** A comment under a post, with the member's replies. */
export const RoomComment = memo(function RoomComment({
  postId,
  isConnectedChannel,
  comment,
  onPressProfileImage,
  onPressActionButton,
}: RoomCommentProps) {
  const { t } = useTranslation();
  const { id, userId, isArtist, isMyComment, isBlinded, isDeleted, replies } = comment;
  // Either flag hides the picture, the text and the more button, but the replies stay. If both are
  // set, the text for a blocked comment wins.
  const isHidden = isBlinded || isDeleted;
  const { translateRoomPostComment } = useGetRoomPostCommentTranslatedContents({
    postId,
    commentId: id,
  });
  // Bound to the post and the comment alone, so one function serves all replies of this comment.
  const { translateRoomPostCommentReply } = useGetRoomPostCommentReplyTranslatedContents({
    postId,
    commentId: id,
  });

  // A member's profile opens without an id, another fan's with theirs. A press on one's own
  // comment, or on one without a user id, does nothing.
  const openProfile = () => {
    if (isArtist) onPressProfileImage({ type: 'artist' });
    else if (!isMyComment && userId) onPressProfileImage({ type: 'user', id: userId });
  };

  // Translation is offered for a member's comment and for a fan's comment that has replies. A
  // member's mark depends on whether this fan has joined the channel, a fan's mark on the
  // comment's own flag. Where there is no more button, an empty view 36 wide takes its place and
  // keeps the text column the same width.
  return (
    <View role="article" style={styles.comment}>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label={comment.nickname}
          onPress={openProfile}
          style={styles.picture}
        >
          {isArtist && !isHidden ? (
            <RingedPicture url={comment.profileImageUrl} size={36} />
          ) : (
            <ProfileImage url={isHidden ? undefined : comment.profileImageUrl} size={32} />
          )}
        </Pressable>
        {isHidden ? (
          <Text style={styles.hidden}>{t(isBlinded ? 'BLOCKED_COMMENT' : 'DELETED_COMMENT')}</Text>
        ) : (
          <CommentText
            item={comment}
            mark={
              isArtist
                ? isConnectedChannel && <ChannelMark />
                : comment.isConnected && <ChannelMark isPink />
            }
            onPressName={openProfile}
            translate={translateRoomPostComment}
            isTranslatable={isArtist || replies.length > 0}
            kind={isArtist ? 'artists_comment' : 'user_reply_comment'}
          />
        )}
        {isHidden || isArtist ? (
          <View style={styles.noButton} />
        ) : (
          <CommentMoreButton isMine={isMyComment} onChoose={() => onPressActionButton(comment)} />
        )}
      </View>
      {replies.length > 0 && <View style={styles.thread} />}
      {replies.map((reply) => (
        <RoomReply
          key={reply.id}
          item={reply}
          isConnectedChannel={isConnectedChannel}
          onPressProfileImage={onPressProfileImage}
          onPressTranslateReplyButton={translateRoomPostCommentReply}
        />
      ))}
    </View>
  );
});

/**
 * The thread's left edge follows from the picture: 14 of padding and half of 36 put the middle at
 * 32, and half the line's width of 2 brings it to 31. Its top is 16 of padding, 36 of picture and
 * a gap of 4, which makes 56. Change these together.
 */
const styles = StyleSheet.create({
  comment: { paddingTop: 16, paddingBottom: 4, paddingLeft: 14, paddingRight: 8 },
  row: { flexDirection: 'row' },
  picture: {
    width: 36,
    height: 36,
    marginRight: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hidden: { ...tavioTypography.BodyR14, flex: 1, alignSelf: 'center', color: tavioColors.Mono500 },
  noButton: { width: 36 },
  /** From under the middle of the picture to the last reply. */
  thread: {
    position: 'absolute',
    left: 31,
    top: 56,
    bottom: 8,
    width: 2,
    borderRadius: 1,
    backgroundColor: tavioColors.Mono600,
  },
});
