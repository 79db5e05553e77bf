/*
 * Tests the hooks behind a clip's comments: reading, writing, liking, deleting and reporting.
 * `read` renders them in one component for the same clip and order, so a change made through one
 * hook shows up in the list that another returns. Faults delay, refuse or lose chosen answers, and
 * the tests then check that the list holds each comment once. Many checks are plain counts,
 * starting from a first page of 30.
 */
import { fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { useDeleteLiveClipComment } from '@/container/replay/data/useDeleteLiveClipComment';
import { useGetLiveClip } from '@/container/replay/data/useGetLiveClip';
import { useGetLiveClipCommentList } from '@/container/replay/data/useGetLiveClipCommentList';
import { usePostLikeLiveClipComment } from '@/container/replay/data/usePostLikeLiveClipComment';
import { usePostLiveClipComment } from '@/container/replay/data/usePostLiveClipComment';
import { usePostReportLiveClipComment } from '@/container/replay/data/usePostReportLiveClipComment';
import { getQueryClient } from '@/data';
import { channelApi } from '@/domain/channels';
import type { LiveClipCommentOrder } from '@/domain/liveClips';
import { signIn } from '../wallet/signIn';

const COMMENTS = '/bff/v3/live-clips/301/comments';
/**
 * Makes three pages: 30, 30 and 5.
 */
const TOTAL = 65;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);

async function read(order: LiveClipCommentOrder) {
  await signIn('fan@tavio.test');
  // The client is shared by the tests in this file, so pages and likes cached by an earlier one
  // have to go.
  getQueryClient().clear();
  const list = { liveClipId: 301, order };
  const { result } = renderHook(
    () => ({
      ...useGetLiveClipCommentList(list),
      ...usePostLiveClipComment(list),
      ...useDeleteLiveClipComment(list),
      ...usePostReportLiveClipComment(list),
      ...usePostLikeLiveClipComment(list),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.commentList).toHaveLength(30));
  // Both are functions because each render replaces `result.current`; a test has to ask again
  // after every change.
  return { comments: () => result.current.commentList!, use: () => result.current };
}

test('what a fan writes and likes while the next page is on its way stays, and so does the page', async () => {
  const { comments, use } = await read('createdAt');
  await fault({ path: COMMENTS, method: 'GET', delayMs: 300, times: 1 });
  let next = Promise.resolve();
  // The promise is kept and not awaited, so the next page is still on its way during the write and
  // the like below.
  act(() => void (next = use().fetchNextCommentListPage()));
  await act(() => use().postLiveClipComment({ comment: 'First!', timeMarker: 0 }));
  await waitFor(() =>
    expect(comments()[0]).toMatchObject({ comment: 'First!', timeMarker: 0, isAuthor: true }),
  );

  // The new comment is already at index 0 by now, so index 3 stays with the same comment through
  // the like.
  const { id, likeCount } = comments()[3]!;
  await act(() => use().postLikeLiveClipComment({ commentId: id, isLike: true }));
  await waitFor(() =>
    expect(comments()[3]).toMatchObject({ likeCount: likeCount + 1, isLikedByMe: true }),
  );
  await act(() => next);
  // Two pages of 30 and the fan's own comment. A page overwritten by the write, or a write lost to
  // the page, would give another number.
  await waitFor(() => expect(comments()).toHaveLength(61));

  await act(() => use().deleteLiveClipComment(comments()[0]!.id));
  await act(() => use().fetchNextCommentListPage());
  // Deleting leaves 60, and the last page adds 5.
  await waitFor(() => expect(comments()).toHaveLength(TOTAL));
  await waitFor(() => expect(comments().some(({ comment }) => comment === 'First!')).toBe(false));
});

test('a new comment on top of the best ones makes the next page skip none', async () => {
  const { comments, use } = await read('likeCount');
  await act(() => use().postLiveClipComment({ comment: 'Late, but here', timeMarker: 5 }));
  await waitFor(() => expect(comments()[0]!.comment).toBe('Late, but here'));
  await act(() => use().fetchNextCommentListPage());
  await act(() => use().fetchNextCommentListPage());
  // The new comment stands on top here whatever its likes. A next page that skipped one would end
  // short of 66, and one that brought the fan's own again would go beyond.
  await waitFor(() => expect(comments()).toHaveLength(TOTAL + 1));
});

test('a comment goes when enough have reported it, and a refused one changes nothing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const { comments, use } = await read('createdAt');
  const idOf = (text: RegExp) => comments().find(({ comment }) => text.test(comment))!.id;
  await act(() => use().postReportLiveClipComment(idOf(/^1:02:05/)));
  // This one report was enough to take the comment away, 30 to 29. The other is refused with an
  // error that reaches the caller.
  await waitFor(() => expect(comments()).toHaveLength(29));
  await expect(
    act(() => use().postReportLiveClipComment(idOf(/^Five more minutes/))),
  ).rejects.toMatchObject({ response: { status: 400, data: { message: /Already reported/ } } });

  await fault({ path: COMMENTS, method: 'POST', status: 400, times: 1 });
  // Starts as true, so the false below can only come from the hook. Unlike a refused report, a
  // refused comment is told by the return value and doesn't throw.
  let isTaken = true;
  await act(async () => {
    isTaken = await use().postLiveClipComment({ comment: 'Lost', timeMarker: 1 });
  });
  expect(isTaken).toBe(false);
  await waitFor(() => expect(comments()).toHaveLength(29));
});

test('what the server did though its answer got lost is done once', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const { comments, use } = await read('createdAt');
  const written = { comment: 'Only once', timeMarker: 7 };
  const write = async () => {
    let isTaken = false;
    await act(async () => void (isTaken = await use().postLiveClipComment(written)));
    return isTaken;
  };
  // The first time nobody can say either whether it is there.
  await fault({ path: COMMENTS, method: 'POST', lose: true, times: 1 });
  // The write did reach the server, but the look whether it is there fails as well, so the hook
  // can only answer false.
  await fault({ path: COMMENTS, method: 'GET', drop: true, times: 1 });
  expect(await write()).toBe(false);
  // The second try finds or makes the comment and answers true; the count of 1 below rules out
  // that both tries left one.
  expect(await write()).toBe(true);
  await waitFor(() => expect(comments()[0]).toMatchObject(written));
  const { id } = comments()[0]!;
  expect(comments().filter(({ comment }) => comment === written.comment)).toHaveLength(1);

  const lost = { path: '/bff/v3/live-clips/comments', lose: true, times: 1 };
  await fault(lost);
  await act(() => use().postLikeLiveClipComment({ commentId: id, isLike: true }));
  await waitFor(() => expect(comments()[0]).toMatchObject({ likeCount: 1, isLikedByMe: true }));
  // Each fault serves one request, so the delete needs it set anew after the like.
  await fault(lost);
  await act(() => use().deleteLiveClipComment(id));
  await waitFor(() => expect(comments().some((one) => one.id === id)).toBe(false));
});

test('a fan whose membership has ended learns it when they write', async () => {
  const { use } = await read('createdAt');
  const { result } = renderHook(() => useGetLiveClip({ id: 301 }), { wrapper });
  // Seen as connected first, so that the later false is a real change.
  await waitFor(() => expect(result.current.liveClip.channel.isConnected).toBe(true));
  // Goes past the hooks straight to the server, so the page still believes in the membership until
  // the fan writes.
  await channelApi.postDisconnectChannel(11);
  await act(() => use().postLiveClipComment({ comment: 'Still here?', timeMarker: 3 }));
  await waitFor(() => expect(result.current.liveClip.channel.isConnected).toBe(false));
});
