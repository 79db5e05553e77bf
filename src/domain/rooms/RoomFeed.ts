import { mapWhole, withParts } from '../wholeRecords';
import type { GetRoomPostsRes, RoomCommentPreviewRecord, RoomVideoItem } from './records';
import {
  getRoomPostResToRoomPost,
  toReply,
  type Comment,
  type Reply,
  type RoomPost,
} from './RoomPost';
import { RoomFeedItemType } from './vocabulary';

/** The one comment that a post shows in the list, with the first reply to it. */
export interface CommentPreview extends Omit<Comment, 'userId' | 'isMyComment' | 'replies'> {
  replies?: [Reply];
}

export interface RoomFeedPost extends RoomPost {
  /** None, or one. */
  comments: CommentPreview[];
}

/** A broadcast that can be watched again. */
export interface RoomFeedReplay extends Pick<
  RoomPost,
  'id' | 'artist' | 'createdAt' | 'textContent'
> {
  type: 'live-clip';
  videoItem: RoomVideoItem;
}

export type RoomFeed = RoomFeedPost | RoomFeedReplay;

function toPreview({ replies, ...comment }: RoomCommentPreviewRecord): CommentPreview {
  const reply = replies?.[0];
  return {
    ...toReply(comment),
    isConnected: comment.isConnected,
    isArtist: comment.isArtist,
    isBlinded: false,
    isDeleted: false,
    ...(reply && { replies: [toReply(reply)] }),
  };
}

export const getRoomPostsResToRoomFeed = ({ posts }: GetRoomPostsRes): RoomFeed[] =>
  mapWhole(posts, (record) => {
    const post = getRoomPostResToRoomPost(record);
    const { kind, videoItem } = record;
    if (kind === RoomFeedItemType.LIVE_REPLAY && videoItem) {
      const { id, artist, createdAt, textContent } = post;
      return {
        id,
        type: kind,
        artist,
        createdAt,
        textContent,
        videoItem: withParts(videoItem, 'channel'),
      };
    }
    return { ...post, comments: mapWhole(record.comments?.slice(0, 1), toPreview) };
  });
