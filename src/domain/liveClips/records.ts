import type { LiveChannel } from '@/domain/liveSessions';
import type { ValueOf } from '@/utils/constantRecord';

/** Who may watch a replay: everybody, or only who has joined the member's channel. */
export const LiveClipAccessType = { ALL: 'all', CONNECTED: 'connected' } as const;
export type LiveClipAccessType = ValueOf<typeof LiveClipAccessType>;

/** The replay of a member's broadcast. */
export interface LiveClip {
  id: number;
  title: string;
  /** A playlist (HLS). */
  videoUrl: string;
  thumbnailImageUrl: string;
  /** When it was published. */
  activeAt: string;
  accessType: LiveClipAccessType;
  /** Also decides whether the recorded chat is offered. */
  showComments: boolean;
  /** The broadcast that was recorded, and its chat. */
  liveSessionId: number;
  chatChannelId: string;
  channel: LiveChannel;
}

/** What somebody wrote about one moment of a replay. */
export interface LiveClipComment {
  id: number;
  userId: number;
  nickname: string;
  /** Empty for who has no picture. */
  profileImageUrl: string;
  comment: string;
  /** The second of the video that it is about. */
  timeMarker: number;
  createdAt: string;
  likeCount: number;
  isLikedByMe: boolean;
  /** Whether the user wrote it. */
  isAuthor: boolean;
}

export type LiveClipCommentOrder = 'createdAt' | 'likeCount';

export interface NewLiveClipComment {
  comment: string;
  timeMarker: number;
}
