/*
 * Sends a comment through writeOnce, which is told here when two sends are the same and how to
 * look for one that the server already has.
 */
import { writeOnce } from '@/data';
import {
  getRoomPost,
  RoomCommentFilterType,
  RoomCommentOrderType,
  type RoomCommentRecord,
} from '@/domain/rooms';
import { newestKnownId } from './commentList';

interface Sent {
  postId: number;
  content: string;
  /** The newest comment under the post before it was sent. */
  after: number;
}

const myNewest = {
  take: 10,
  skip: 0,
  order: RoomCommentOrderType.NEWEST,
  filter: RoomCommentFilterType.MY_COMMENT,
} as const;

const write = writeOnce<Sent, RoomCommentRecord>({
  isSame: (one, other) => one.postId === other.postId && one.content === other.content,
  find: async ({ postId, content, after }) => {
    const { data } = await getRoomPost().roomPostControllerGetRoomPostComments(postId, myNewest);
    // The same text may have been posted before. With after at 40, a match numbered 38 is an older
    // comment, while 41 is this one.
    return data.comments?.find((comment) => comment?.id > after && comment.content === content);
  },
  send: async ({ postId, content }) =>
    (await getRoomPost().roomPostControllerCreateRoomPostComment(postId, { content })).data,
});

/**
 * The mark is taken at the call, before the new comment can be in a list.
 */
export const commentOnce = (postId: number, content: string) =>
  write({ postId, content, after: newestKnownId(postId) });
