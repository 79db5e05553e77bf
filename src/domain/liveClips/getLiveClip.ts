import { tavioHttpClient } from '@/core/api';
import { liveClipPath, V3 } from './liveClipsApi';
import type {
  LiveClip,
  LiveClipComment,
  LiveClipCommentOrder,
  NewLiveClipComment,
} from './records';

type Headers = Record<string, string>;

export interface LiveClipCommentsParams {
  order: LiveClipCommentOrder;
  sort: 'desc';
  skip: number;
  take: number;
}

const json = { 'Content-Type': 'application/json' };
const commentPath = (commentId: number) => `${V3}/comments/${commentId}`;

/** The server's operations on replays and on what fans write about them. */
export const getLiveClip = () => ({
  liveClipControllerGetLiveClipList: (params: object, headers?: Headers) =>
    tavioHttpClient<LiveClip[]>({ method: 'GET', url: V3, params, headers }),
  liveClipControllerGetLiveClipDetail: (liveClipId: number, headers?: Headers) =>
    tavioHttpClient<LiveClip>({ method: 'GET', url: liveClipPath(liveClipId), headers }),

  liveClipControllerGetLiveClipComments: (liveClipId: number, params: LiveClipCommentsParams) =>
    tavioHttpClient<LiveClipComment[]>({
      method: 'GET',
      url: `${liveClipPath(liveClipId)}/comments`,
      params,
    }),
  liveClipControllerCreateLiveClipComment: (liveClipId: number, body: NewLiveClipComment) =>
    tavioHttpClient<LiveClipComment>({
      method: 'POST',
      url: `${liveClipPath(liveClipId)}/comments`,
      data: body,
      headers: json,
    }),
  liveClipControllerDeleteLiveClipComment: (commentId: number) =>
    tavioHttpClient({ method: 'DELETE', url: commentPath(commentId) }),
  liveClipControllerReportLiveClipComment: (commentId: number) =>
    tavioHttpClient<{ isBlinded: boolean }>({
      method: 'POST',
      url: `${commentPath(commentId)}/report`,
    }),
  liveClipControllerLikeLiveClipComment: (commentId: number, body: { isLike: boolean }) =>
    tavioHttpClient({
      method: 'POST',
      url: `${commentPath(commentId)}/like`,
      data: body,
      headers: json,
    }),
});
