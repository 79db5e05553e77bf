import type { ValueOf } from '@/utils/constantRecord';

/** Where the full-screen feed was opened from, as events call it. */
export const FeedFrom = {
  MAIN: 'main_carousel',
  BEST: 'best_carousel',
  ALL: 'vertical_list',
  POST: 'post',
  ARCHIVE: 'archive',
  MY: 'my',
  DEEPLINK: 'deeplink',
  LIVE: 'live',
} as const;
export type FeedFrom = ValueOf<typeof FeedFrom>;

/** What events call the list that a post was seen in. */
export const FeedType = { MAIN: 'main', BEST: 'best', ARCHIVE: 'archive', MY: 'my' } as const;
export type FeedType = ValueOf<typeof FeedType>;

const feedTypes: Partial<Record<string, FeedType>> = {
  [FeedFrom.MAIN]: FeedType.MAIN,
  [FeedFrom.ALL]: FeedType.MAIN,
  [FeedFrom.POST]: FeedType.MAIN,
  [FeedFrom.BEST]: FeedType.BEST,
  [FeedFrom.ARCHIVE]: FeedType.ARCHIVE,
  [FeedFrom.MY]: FeedType.MY,
  [FeedFrom.LIVE]: FeedType.MY,
};

/** None for feeds that a link opened. */
export const getFeedType = (from: string): FeedType | undefined =>
  Object.hasOwn(feedTypes, from) ? feedTypes[from] : undefined;

/** What a link may ask the full-screen feed to show. */
export const MimoraType = { BEST: 'best', ARCHIVE: 'archive', MY: 'my' } as const;
export type MimoraType = ValueOf<typeof MimoraType>;
