import { hashKey, type InfiniteData } from '@tanstack/react-query';
import { changePages, getQueryClient, QUERY_KEYS, stopReading } from '@/data';
import {
  RoomCommentFilterType,
  RoomCommentOrderType,
  type RoomCommentRecord,
} from '@/domain/rooms';

/** What the fan has chosen to see. Each choice is a list of its own. */
export interface CommentChoice {
  order: RoomCommentOrderType;
  /** Left out for all comments. */
  filter?: RoomCommentFilterType;
}
export interface CommentListId extends CommentChoice {
  postId: number;
}

export interface CommentPage {
  comments: RoomCommentRecord[];
  /** The server had no more. What the fan deletes or writes since doesn't change that. */
  isLast: boolean;
}
type CommentPages = InfiniteData<CommentPage, number>;

export const keyOfComments = ({ postId, order, filter }: CommentListId) =>
  QUERY_KEYS.roomPosts.comments({ postId, order, filter });

/** In front of the keys of all lists of the post. */
const listsOf = (postId: number) => [...QUERY_KEYS.roomPosts.all, 'comments', postId];

/** The newest comment that any list of the post has shown. Later ones have higher numbers. */
export function newestKnownId(postId: number): number {
  const lists = getQueryClient().getQueriesData<CommentPages>({ queryKey: listsOf(postId) });
  const pages = lists.flatMap(([, read]) => read?.pages ?? []);
  return Math.max(0, ...pages.flatMap(({ comments }) => comments.map(({ id }) => id)));
}

/** The post's other lists are old once a comment is written. Those that are on their way may lack it too. */
export function outdateOtherLists(list: CommentListId): void {
  const cache = getQueryClient();
  const own = hashKey(keyOfComments(list));
  for (const { queryHash, queryKey, promise } of cache
    .getQueryCache()
    .findAll({ queryKey: listsOf(list.postId) })) {
    if (queryHash === own) continue;
    const outdate = () => cache.invalidateQueries({ queryKey, exact: true });
    void Promise.resolve(promise).then(outdate, outdate);
  }
}

/** Shows a new comment where the server has it, unless that is further down than has been read. */
export function addComment(
  list: CommentListId,
  record: RoomCommentRecord,
  isEndReached: boolean,
): void {
  const isOldestFirst = list.order === RoomCommentOrderType.OLDEST;
  if (list.filter === RoomCommentFilterType.ARTIST_COMMENT) return;
  if (isOldestFirst && !isEndReached) return;

  stopReading(keyOfComments(list));
  const added = { ...record, replies: [] };
  getQueryClient().setQueryData<CommentPages>(keyOfComments(list), (read) => {
    if (!read) return { pages: [{ comments: [added], isLast: false }], pageParams: [0] };
    const place = isOldestFirst ? read.pages.length - 1 : 0;
    const pages = read.pages.map(({ comments, isLast }, index) => {
      // Read anew since it was written, the list has it already.
      const others = comments.filter(({ id }) => id !== added.id);
      if (index !== place) return { comments: others, isLast };
      return { comments: isOldestFirst ? [...others, added] : [added, ...others], isLast };
    });
    return { ...read, pages };
  });
}

/** Changes one comment, or takes it out of the list when the change gives nothing. */
function changeComment(
  list: CommentListId,
  commentId: number,
  change: (comment: RoomCommentRecord) => RoomCommentRecord | undefined,
): void {
  stopReading(keyOfComments(list));
  changePages<CommentPage>(keyOfComments(list), ({ comments, isLast }) => ({
    comments: comments.flatMap((comment) =>
      comment.id === commentId ? (change(comment) ?? []) : comment,
    ),
    isLast,
  }));
}

/** What the artist has answered to stays, with a line in place of its text. */
export const markDeleted = (list: CommentListId, commentId: number) =>
  changeComment(list, commentId, (comment) =>
    comment.replies?.length ? { ...comment, isDeleted: true } : undefined,
  );

export const markReported = (list: CommentListId, commentId: number, isBlinded: boolean) =>
  changeComment(list, commentId, (comment) => {
    if (comment.replies?.length) return { ...comment, isBlinded };
    return isBlinded ? undefined : comment;
  });

/** The end may be asked for again and again. Each empty answer would be one more page to read anew. */
export const forgetEmptyEnd = (list: CommentListId) =>
  getQueryClient().setQueryData<CommentPages>(keyOfComments(list), (read) => {
    const last = read?.pages.at(-1);
    const before = read?.pages.at(-2);
    if (!read || !before || !last || last.comments.length > 0) return read;
    return {
      pages: [...read.pages.slice(0, -2), { ...before, isLast: true }],
      pageParams: read.pageParams.slice(0, -1),
    };
  });
