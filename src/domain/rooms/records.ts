import type { RoomCommentFilterType, RoomCommentOrderType, RoomFeedItemType } from './vocabulary';

// What the server sends of an artist's rooms. Times are ISO 8601 texts.

export interface RoomAuthor {
  nickname: string;
  profileImage: string;
}

/** Always the artist's. */
export interface RoomReplyRecord {
  id: number;
  content: string;
  createdAt: string;
  author: RoomAuthor;
}

export interface RoomCommentRecord {
  id: number;
  author: RoomAuthor & { userId: number };
  content: string;
  createdAt: string;
  /** The author has joined the channel of the member who wrote the post. */
  isConnected: boolean;
  /** The member who wrote the post wrote it. */
  isArtist: boolean;
  /** Hidden after reports. */
  isBlinded: boolean;
  /** Kept in the list for the replies to it. */
  isDeleted: boolean;
  isMyComment: boolean;
  replies: RoomReplyRecord[];
}

export type RoomMediaKind = 'image' | 'video' | 'live-clip';

export interface RoomPostRecord {
  id: number;
  author: RoomAuthor;
  createdAt: string;
  content: string;
  media?: { kind: RoomMediaKind; url: string }[];
  /** See `AspectRatioMap`. */
  mediaAspectRatio?: string;
}

/** The replay of a broadcast, as a room shows it. */
export interface RoomVideoItem {
  id: number;
  thumbnailUrl: string;
  /** Seconds. */
  duration: number;
  /** "connected" is for those who have joined the channel. */
  accessType: 'all' | 'connected';
  channel: { id: number; name: string };
}

/** Under a post of the list stands its first comment. */
export type RoomCommentPreviewRecord = Omit<
  RoomCommentRecord,
  'isBlinded' | 'isDeleted' | 'isMyComment' | 'replies'
> & { replies?: RoomReplyRecord[] };

export interface RoomPostItemRecord extends RoomPostRecord {
  /** Whatever is no replay is a post. */
  kind: RoomFeedItemType;
  comments?: RoomCommentPreviewRecord[];
  /** Of a replay. */
  videoItem?: RoomVideoItem;
}

export interface GetRoomPostsRes {
  posts: RoomPostItemRecord[];
}

export interface GetRoomPostCommentsRes {
  comments: RoomCommentRecord[];
}

export interface GetRoomPostsParams {
  artistId: string;
  take: number;
  skip: number;
  /** Left out for posts and replays. */
  kind?: RoomFeedItemType;
  /** Left out for the rooms of all members. */
  artistMemberId?: number;
}

export interface GetRoomPostCommentsParams {
  take: number;
  skip: number;
  order?: RoomCommentOrderType;
  /** Left out for all comments. */
  filter?: RoomCommentFilterType;
}
