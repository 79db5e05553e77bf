import type { ExclusiveItem } from './news';

/** What the Main tab shows of an artist, in the server's order. */
export interface NewsForMain {
  sections: NewsSection[];
}

export interface NewsSection {
  /** "bar", "banner", "feed" or "exclusive"; the tab passes over any other. */
  type: string;
  title?: string;
  /** The artist's display name. */
  artist?: string;
  /** Of several kinds, which the tests below tell apart. */
  contents: unknown[];
}

export interface AttendanceItem {
  metadata: { eventType: 'attendance-check'; text: string };
}

/** A picture that leads somewhere. */
export interface NoticeItem {
  id: number | string;
  order: number;
  label: string;
  url: string;
  imageUrl: string;
  body: string;
}

export interface FeedPreview {
  id: number | string;
  body: string;
  createdAt: string;
  imageUrls: string[];
  logoImageUrl: string;
}

/** A key whose value is null still counts. */
const carries = (item: unknown, ...keys: string[]) =>
  typeof item === 'object' && item !== null && keys.every((key) => key in item);

export const isAttendanceItem = (item: unknown): item is AttendanceItem =>
  (item as Partial<AttendanceItem> | null | undefined)?.metadata?.eventType === 'attendance-check';

export const isNoticeItem = (item: unknown): item is NoticeItem => carries(item, 'order', 'label');

export const isFeedItem = (item: unknown): item is FeedPreview =>
  carries(item, 'body', 'createdAt', 'imageUrls');

export const isExclusiveItem = (item: unknown): item is ExclusiveItem =>
  (carries(item, 'nativeVideoUrl') || carries(item, 'url')) &&
  carries(item, 'thumbnailImageUrl', 'title');
