import { expect, test } from 'vitest';
import { isAttendanceItem, isExclusiveItem, isFeedItem, isNoticeItem } from './newsSections';

const kinds = { isAttendanceItem, isExclusiveItem, isFeedItem, isNoticeItem };

test.each([
  [{ metadata: { eventType: 'attendance-check' }, order: 1 }, ['isAttendanceItem']],
  [{ order: null, label: null }, ['isNoticeItem']],
  [{ order: 1 }, []],
  [{ body: '', createdAt: '', imageUrls: [] }, ['isFeedItem']],
  [{ url: null, thumbnailImageUrl: '', title: '' }, ['isExclusiveItem']],
  [{ url: '', title: '' }, []],
  [null, []],
  ['text', []],
])('%j is told by what it carries', (item, expected) => {
  const names = Object.entries(kinds).filter(([, isKind]) => isKind(item));
  expect(names.map(([name]) => name)).toEqual(expected);
});
