import type { ValueOf } from '@/utils/constantRecord';

/** What a room shows. The values are the texts of the chips, in every language. */
export const RoomFeedFilterType = {
  ALL: 'All',
  POST: 'Post',
  LIVE_REPLAY: 'Live Replay',
} as const;
export type RoomFeedFilterType = ValueOf<typeof RoomFeedFilterType>;

export const RoomFeedItemType = { POST: 'post', LIVE_REPLAY: 'live-clip' } as const;
export type RoomFeedItemType = ValueOf<typeof RoomFeedItemType>;

/** What the server is asked for. Everything has no kind. */
export const feedKinds: Readonly<Record<RoomFeedFilterType, RoomFeedItemType | undefined>> = {
  [RoomFeedFilterType.ALL]: undefined,
  [RoomFeedFilterType.POST]: RoomFeedItemType.POST,
  [RoomFeedFilterType.LIVE_REPLAY]: RoomFeedItemType.LIVE_REPLAY,
};

/** What events call the filters. */
export const feedFilterNames: Readonly<Record<RoomFeedFilterType, string>> = {
  [RoomFeedFilterType.ALL]: 'all',
  [RoomFeedFilterType.POST]: 'post',
  [RoomFeedFilterType.LIVE_REPLAY]: 'live_replay',
};

export const RoomCommentOrderType = { NEWEST: 'desc', OLDEST: 'asc' } as const;
export type RoomCommentOrderType = ValueOf<typeof RoomCommentOrderType>;

export const RoomCommentFilterType = {
  ARTIST_COMMENT: 'artist_comment_only',
  MY_COMMENT: 'my_comment_only',
} as const;
export type RoomCommentFilterType = ValueOf<typeof RoomCommentFilterType>;

/** Width for a height of 1, by the server's text. */
export const AspectRatioMap = { '1:1': 1, '4:3': 4 / 3, '3:4': 0.75 } as const;
export type AspectRatio = keyof typeof AspectRatioMap;

/** A post's pictures all have one shape. Without a known one they are square. */
export const aspectRatioOf = (text: string | undefined): number =>
  text !== undefined && Object.hasOwn(AspectRatioMap, text)
    ? AspectRatioMap[text as AspectRatio]
    : 1;
