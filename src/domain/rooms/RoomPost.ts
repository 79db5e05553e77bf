import { mapWhole } from '../wholeRecords';
import type { RoomCommentRecord, RoomMediaKind, RoomPostRecord, RoomReplyRecord } from './records';
import { aspectRatioOf } from './vocabulary';

export interface RoomArtist {
  /** A member's name, which is also their channel's. */
  name: string;
  profileImageUrl: string;
}

export interface RoomMedia {
  type: RoomMediaKind;
  url: string;
}

/** What a member has posted. */
export interface RoomPost {
  id: number;
  type: 'post';
  artist: RoomArtist;
  createdAt: string;
  textContent: string;
  media?: RoomMedia[];
  /** Of every picture: width for a height of 1. */
  mediaAspectRatio: number;
}

export interface Reply {
  id: number;
  text: string;
  createdAt: string;
  nickname: string;
  profileImageUrl: string;
}

export interface Comment extends Reply {
  userId: number;
  /** The author has joined the channel of the member who wrote the post. */
  isConnected: boolean;
  /** By the member who wrote the post. */
  isArtist: boolean;
  /** Hidden after reports. */
  isBlinded: boolean;
  isDeleted: boolean;
  isMyComment: boolean;
  /** The member's. */
  replies: Reply[];
}

export const getRoomPostResToRoomPost = (post: RoomPostRecord): RoomPost => ({
  id: post.id,
  type: 'post',
  artist: { name: post.author.nickname, profileImageUrl: post.author.profileImage },
  createdAt: post.createdAt,
  textContent: post.content ?? '',
  media: post.media?.map(({ kind, url }) => ({ type: kind, url })),
  mediaAspectRatio: aspectRatioOf(post.mediaAspectRatio),
});

export const toReply = ({
  id,
  content,
  createdAt,
  author,
}: Pick<RoomReplyRecord, 'id' | 'content' | 'createdAt' | 'author'>): Reply => ({
  id,
  text: content,
  createdAt,
  nickname: author.nickname,
  profileImageUrl: author.profileImage,
});

export const getRoomPostCommentsResToComment = (
  comments: readonly RoomCommentRecord[],
): Comment[] =>
  mapWhole(comments, (comment) => ({
    ...toReply(comment),
    userId: comment.author.userId,
    isConnected: comment.isConnected,
    isArtist: comment.isArtist,
    isBlinded: comment.isBlinded,
    isDeleted: comment.isDeleted,
    isMyComment: comment.isMyComment,
    replies: mapWhole(comment.replies, toReply),
  }));
