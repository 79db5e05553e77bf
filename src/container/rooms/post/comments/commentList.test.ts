/*
 * Checks how the cached comment pages change when a comment is added, deleted or reported, and
 * when the end is read once more. The tests work on the real shared query client without a server:
 * they write pages under a list's key, call the function and read the pages back.
 */
import { beforeEach, expect, test } from 'vitest';
import { getQueryClient } from '@/data';
import type { RoomCommentRecord } from '@/domain/rooms';
import {
  addComment,
  forgetEmptyEnd,
  keyOfComments,
  markDeleted,
  markReported,
  type CommentChoice,
  type CommentPage,
} from './commentList';

const reply = { id: 90, content: '', createdAt: '', author: { nickname: '', profileImage: '' } };
/**
 * Holds just the fields that the list functions read or set, hence the cast.
 */
const comment = (id: number, replies = [] as (typeof reply)[]) =>
  ({ id, replies, isDeleted: false, isBlinded: false }) as unknown as RoomCommentRecord;

const newest = { postId: 1, order: 'desc' } as const;
/**
 * Undefined when nothing is cached for the list, which differs from a list with empty pages.
 */
const pagesOf = (list: CommentChoice & { postId: number }) =>
  getQueryClient().getQueryData<{ pages: CommentPage[] }>(keyOfComments(list))?.pages;
const idsOf = (list: CommentChoice & { postId: number }) =>
  pagesOf(list)?.map(({ comments }) => comments.map(({ id }) => id));

/** Two pages: 1, 2 (answered by the artist) and 3. */
function fill(list: CommentChoice & { postId: number }) {
  // The second page starts after two comments, so its page parameter is 2.
  const pages = [
    { comments: [comment(1), comment(2, [reply])], isLast: false },
    { comments: [comment(3)], isLast: true },
  ];
  getQueryClient().setQueryData(keyOfComments(list), { pages, pageParams: [0, 2] });
}

// The client is shared, so pages left by one test would otherwise show up in the next.
beforeEach(() => getQueryClient().clear());

// The boolean is isEndReached as the caller passes it. It decides alone: the fixture's last page
// says isLast in each case, yet with false the oldest-first list stays as it was.
test.each<[string, CommentChoice, boolean, number[][]]>([
  ['first of the newest', { order: 'desc' }, false, [[4, 1, 2], [3]]],
  ['first of the fan’s own', { order: 'desc', filter: 'my_comment_only' }, false, [[4, 1, 2], [3]]],
  [
    'last of the oldest',
    { order: 'asc' },
    true,
    [
      [1, 2],
      [3, 4],
    ],
  ],
  ['not before the oldest have been read', { order: 'asc' }, false, [[1, 2], [3]]],
  ['not among the artist’s', { order: 'desc', filter: 'artist_comment_only' }, true, [[1, 2], [3]]],
])('a new comment comes %s', (_, choice, isEndReached, ids) => {
  const list = { postId: 1, ...choice };
  fill(list);
  addComment(list, comment(4), isEndReached);
  expect(idsOf(list)).toEqual(ids);
});

// Without a cached list, adding makes a first page of its own. In the filled one, comment 3 leaves
// the second page and goes to the front, and the emptied page stays so that pages and page
// parameters still match in number.
test('a comment that the list has got already is not counted twice', () => {
  addComment(newest, comment(3), false);
  expect(idsOf(newest)).toEqual([[3]]);
  fill(newest);
  addComment(newest, comment(3), false);
  expect(idsOf(newest)).toEqual([[3, 1, 2], []]);
});

// Comment 1 has no replies: a report that doesn't blind it changes nothing, one that does removes
// it. Comment 2 has one, so it stays through both report and deletion, just marked. Comment 3 goes
// at once.
test('of a comment that is deleted or blocked, only the artist’s answers stay', () => {
  fill(newest);
  markReported(newest, 1, false);
  markReported(newest, 2, true);
  markDeleted(newest, 3);
  expect(idsOf(newest)).toEqual([[1, 2], []]);
  expect(pagesOf(newest)?.[0]?.comments[1]).toMatchObject({ isBlinded: true, replies: [reply] });
  markReported(newest, 1, true);
  markDeleted(newest, 2);
  expect(pagesOf(newest)?.[0]?.comments).toMatchObject([{ id: 2, isDeleted: true }]);
});

// The first call drops the empty page and hands its isLast to the page before. The second finds a
// single page and leaves it alone, so calling it repeatedly does no harm.
test('an empty answer at the end leaves no page, but is known to be the end', () => {
  const pages = [
    { comments: [comment(1)], isLast: false },
    { comments: [], isLast: true },
  ];
  getQueryClient().setQueryData(keyOfComments(newest), { pages, pageParams: [0, 1] });
  forgetEmptyEnd(newest);
  forgetEmptyEnd(newest);
  expect(pagesOf(newest)).toEqual([{ comments: [comment(1)], isLast: true }]);
});
