import { isOutage } from '@/core/api';
import { onSignOut } from '@/core/session';
import {
  getRoomPost,
  RoomCommentFilterType,
  RoomCommentOrderType,
  type RoomCommentRecord,
} from '@/domain/rooms';
import { newestKnownId } from './commentList';

interface Unanswered {
  content: string;
  /** The newest comment under the post before it was sent. */
  after: number;
}

/** By post: what nobody has answered, so that it may be there already. */
const unanswered = new Map<number, Unanswered>();
onSignOut(() => unanswered.clear());

const myNewest = { take: 10, skip: 0, order: RoomCommentOrderType.NEWEST } as const;

async function findSent(postId: number, { content, after }: Unanswered) {
  const params = { ...myNewest, filter: RoomCommentFilterType.MY_COMMENT };
  const { data } = await getRoomPost().roomPostControllerGetRoomPostComments(postId, params);
  return data.comments.find((comment) => comment.id > after && comment.content === content);
}

/** Sends a comment as often as it takes, and has it written once, also when an answer gets lost. */
export async function commentOnce(postId: number, content: string): Promise<RoomCommentRecord> {
  const last = unanswered.get(postId);
  const isRepeated = last?.content === content;
  const sent = isRepeated ? last : { content, after: newestKnownId(postId) };
  const lost = isRepeated ? await findSent(postId, sent) : undefined;
  unanswered.delete(postId);
  if (lost) return lost;

  try {
    return (await getRoomPost().roomPostControllerCreateRoomPostComment(postId, { content })).data;
  } catch (failure) {
    if (!isOutage(failure)) throw failure;
    const found = await findSent(postId, sent).catch(() => undefined);
    if (found) return found;
    unanswered.set(postId, sent);
    throw failure;
  }
}
