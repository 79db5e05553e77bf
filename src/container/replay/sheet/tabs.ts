import type { LiveClipCommentOrder } from '@/domain/liveClips';

export const LIVE_BOTTOM_SHEET_TABS = ['COMMENT', 'CHAT'] as const;
export type SheetTab = (typeof LIVE_BOTTOM_SHEET_TABS)[number];
export const tabTexts = { COMMENT: 'COMMENT', CHAT: 'LIVE_CHAT' };

export const LIVE_COMMENT_SORT_OPTIONS: LiveClipCommentOrder[] = ['createdAt', 'likeCount'];
/** What the chip says, and what it is called in events. */
export const sortTexts = {
  createdAt: { text: 'MIMORA_SORT_OPTION_NEWEST', kind: 'latest' },
  likeCount: { text: 'MIMORA_SORT_OPTION_LIKES', kind: 'like' },
};
