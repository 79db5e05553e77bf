import type { IFeedItem } from '@/domain/news';
import type { Id, LogParams, MediaEntry } from './common';

export type NewsRoutes = {
  /** `navigationParams` go on to the screen that the page introduces. */
  SingleViewOnboardingScreen: { key: 'SPIN' | 'UNIT_GRID'; navigationParams?: object };
  ActivityFullWebviewScreen: { pathname?: string };
  NativeVideoPlayer: { url: string; exclusive_id: Id };
  NewsTavioExclusiveListScreen: undefined;
  NewsFeedListScreen: undefined;
  /** The item itself, or the id to read it by. */
  NewsFeedDetailScreen: { feed?: IFeedItem; feedId?: Id; imageIndex: Id };
  OfflineEventListScreen: undefined;
  OfflineEventFormScreen: { formId: Id };
  /** `id` is a notice to open at once. */
  NoticeListScreen: { id?: Id } | undefined;
  NoticeDetailScreen: { id: Id; logParams?: LogParams };
  NoticeMediaDetailScreen: { mediaList: MediaEntry[]; initialPage: number };
};
