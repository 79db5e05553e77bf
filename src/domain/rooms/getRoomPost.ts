import { tavioHttpClient } from '@/core/api';
import type {
  GetRoomPostCommentsParams,
  GetRoomPostCommentsRes,
  GetRoomPostsParams,
  GetRoomPostsRes,
  RoomCommentRecord,
  RoomPostRecord,
} from './records';

interface Translation {
  translatedContent: string;
}
type Id = number;

const V3 = '/bff/v3/room-posts';

const comments = (postId: Id) => `${V3}/${postId}/comments`;
const comment = (postId: Id, commentId: Id) => `${comments(postId)}/${commentId}`;

const get = <Body>(url: string, params?: object, headers?: Record<string, string>) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

/** Into the language of the app. */
const translate = (url: string) => get<Translation>(`${url}/translated-contents`);

/** The server's operations on what members post in their rooms, and on the comments to it. */
export const getRoomPost = () => ({
  roomPostControllerGetRoomPosts: (params: GetRoomPostsParams, headers?: Record<string, string>) =>
    get<GetRoomPostsRes>(V3, params, headers),
  roomPostControllerGetRoomPost: (postId: Id) => get<RoomPostRecord>(`${V3}/${postId}`),
  roomPostControllerGetRoomPostComments: (postId: Id, params: GetRoomPostCommentsParams) =>
    get<GetRoomPostCommentsRes>(comments(postId), params),
  roomPostControllerCreateRoomPostComment: (postId: Id, body: { content: string }) =>
    tavioHttpClient<RoomCommentRecord>({
      method: 'POST',
      url: comments(postId),
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
  roomPostControllerDeleteRoomPostComment: (postId: Id, commentId: Id) =>
    tavioHttpClient({ method: 'DELETE', url: comment(postId, commentId) }),
  /** 409 when the user has reported it before, 404 when it is gone. */
  roomPostControllerReportRoomPostComment: (postId: Id, commentId: Id) =>
    tavioHttpClient<{ isBlinded: boolean }>({
      method: 'POST',
      url: `${comment(postId, commentId)}/reports`,
    }),
  roomPostControllerTranslateRoomPost: (postId: Id) => translate(`${V3}/${postId}`),
  roomPostControllerTranslateRoomPostComment: (postId: Id, commentId: Id) =>
    translate(comment(postId, commentId)),
  roomPostControllerTranslateRoomPostCommentReply: (postId: Id, commentId: Id, replyId: Id) =>
    translate(`${comment(postId, commentId)}/replies/${replyId}`),
});
