/*
 * Binds a post and a comment to functions that fetch the translation of the comment or of one of
 * its replies. They hold no state and catch nothing, so a failure reaches the caller.
 */
import { getRoomPost } from '@/domain/rooms';

interface CommentId {
  postId: number;
  commentId: number;
}

// Nothing is kept: each call asks the server.

export const useGetRoomPostCommentTranslatedContents = ({ postId, commentId }: CommentId) => ({
  translateRoomPostComment: async () =>
    (await getRoomPost().roomPostControllerTranslateRoomPostComment(postId, commentId)).data,
});

export const useGetRoomPostCommentReplyTranslatedContents = ({ postId, commentId }: CommentId) => ({
  translateRoomPostCommentReply: async (replyId: number) =>
    (
      await getRoomPost().roomPostControllerTranslateRoomPostCommentReply(
        postId,
        commentId,
        replyId,
      )
    ).data,
});
