/*
 * Serves the posts of members' rooms with their comments, replies and translations, and lets fans
 * comment, delete and report. World.rooms holds the posts and comments and decides what is
 * readable or blinded; the functions here turn them into records for one reader. A comment without
 * an authorId is the member's own, and much of the code rests on that: who is shown as author,
 * what the filters keep, and who may delete or report. A control route for the sandbox writes as
 * the member or as a named fan.
 */
import type {
  GetRoomPostCommentsRes,
  GetRoomPostsRes,
  RoomCommentRecord,
  RoomPostItemRecord,
  RoomReplyRecord,
} from '@/domain/rooms/records';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import type { Person } from '../world/people';
import type { RoomComment, RoomPost, RoomReply, Written } from '../world/rooms';

const V3 = '/bff/v3/room-posts';
const LONGEST_COMMENT = 500;

interface CommentControl {
  /** The newest post of Vellora, unless it is named. */
  postId?: number;
  /** A fan's address; left out, the member whose post it is writes. */
  as?: string;
  content: string;
  /** The comment that the member answers. */
  replyTo?: number;
}

/**
 * Falls back to English when there is no text in the language it was written in.
 */
const original = ({ language, text }: Written): string => text[language] ?? text.en;
const inEnglish = (content: string): Written => ({ language: 'en', text: { en: content } });

/**
 * Skip 20 and take 10 give items 20 to 29; past the end the page is empty.
 */
const page = <Item>(items: Item[], query: URLSearchParams): Item[] => {
  const skip = Number(query.get('skip') ?? 0);
  return items.slice(skip, skip + Number(query.get('take') ?? 10));
};

/** What members post in their rooms. */
const roomPosts: Feature = ({ world, routes, url }) => {
  const { people, rooms } = world;

  const authorOf = ({ author }: RoomPost) => ({
    nickname: author.name,
    profileImage: url + author.profileImage,
  });

  // A reply has no author of its own in the record: it bears the name and picture of the member
  // whose post it is.
  const toReply = (post: RoomPost, reply: RoomReply): RoomReplyRecord => ({
    id: reply.id,
    content: original(reply),
    createdAt: reply.createdAt,
    author: authorOf(post),
  });

  // An author without an id has no channel to join, and a fan without a membership of the artist
  // has joined none; both give false.
  const hasJoined = (person: Person, { artistId, author }: RoomPost) =>
    author.id !== undefined && Boolean(person.memberships[artistId]?.channels.has(author.id));

  const toComment = (post: RoomPost, comment: RoomComment, reader: Person): RoomCommentRecord => {
    // With no fan found, the record below takes the author of the post, userId 0 and isArtist
    // true.
    const fan = comment.authorId === undefined ? undefined : people.byId(comment.authorId);
    const picture = fan?.profileImages[post.artistId];
    return {
      id: comment.id,
      author: fan
        ? { userId: fan.id, nickname: fan.nickname, profileImage: picture ? url + picture : '' }
        : { userId: 0, ...authorOf(post) },
      // Nobody is sent what nobody may read.
      content: rooms.isReadable(comment) ? original(comment) : '',
      createdAt: comment.createdAt,
      isConnected: fan !== undefined && hasJoined(fan, post),
      isArtist: fan === undefined,
      isBlinded: rooms.isBlinded(comment),
      isDeleted: comment.isDeleted,
      isMyComment: fan === reader,
      replies: comment.replies.map((reply) => toReply(post, reply)),
    };
  };

  const toRecord = (post: RoomPost, request: ApiRequest): RoomPostItemRecord => {
    const { replay } = post;
    // Comments run from oldest to newest, so this finds the newest one that may be read. It is the
    // single comment sent along with a post; the rest come from the comments route.
    const readable = rooms.comments(post).findLast((comment) => rooms.isReadable(comment));
    // A replay makes the post a live clip: its text comes in the language of the request, where
    // other posts keep the language they were written in, and videoItem is added. Spreading false
    // adds nothing, so without media or a replay those fields are absent, not empty.
    return {
      id: post.id,
      kind: replay ? 'live-clip' : 'post',
      author: authorOf(post),
      createdAt: post.createdAt,
      content: replay ? textFor(request, post.text) : original(post),
      ...(post.media.length > 0 && {
        media: post.media.map(({ kind, path }) => ({ kind, url: url + path })),
        mediaAspectRatio: post.ratio,
      }),
      comments: readable ? [toComment(post, readable, request.person)] : [],
      ...(replay && {
        videoItem: {
          id: replay.id,
          thumbnailUrl: url + replay.thumbnail,
          duration: replay.seconds,
          accessType: replay.accessType,
          channel: { id: replay.memberId, name: post.author.name },
        },
      }),
    };
  };

  routes.get(V3, (request): GetRoomPostsRes => {
    const { query } = request;
    const kind = query.get('kind');
    const member = query.get('artistMemberId');
    // Without a kind all posts stay; "live-clip" keeps those with a replay, and any other value
    // keeps those without.
    const posts = rooms
      .of(requireArtist(query.get('artistId')).id)
      .filter(({ replay }) => kind === null || (kind === 'live-clip') === Boolean(replay))
      .filter(({ author }) => member === null || author.id === Number(member));
    return { posts: page(posts, query).map((post) => toRecord(post, request)) };
  });

  routes.get(`${V3}/:id`, (request) => toRecord(rooms.byId(request.params.id), request));

  routes.get(`${V3}/:id/comments`, ({ params, query, person }): GetRoomPostCommentsRes => {
    const post = rooms.byId(params.id);
    // An unknown filter keeps everything. Filtering comes before paging, so skip and take count
    // the comments that are left.
    const filter = query.get('filter');
    const comments = rooms
      .comments(post)
      .filter(({ authorId }) => filter !== 'artist_comment_only' || authorId === undefined)
      .filter(({ authorId }) => filter !== 'my_comment_only' || authorId === person.id);
    // Newest first, unless ascending order is asked for.
    const ordered = query.get('order') === 'asc' ? comments : comments.toReversed();
    return { comments: page(ordered, query).map((comment) => toComment(post, comment, person)) };
  });

  routes.post(`${V3}/:id/comments`, ({ params, body, person }) => {
    const post = rooms.byId(params.id);
    const { content } = body;
    // The type is checked first because the body can hold anything. 500 characters pass, 501 do
    // not, and an empty comment is refused.
    if (typeof content !== 'string' || !content || content.length > LONGEST_COMMENT) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    // Stored as English, whatever language the fan wrote in.
    const comment = rooms.say(post, { authorId: person.id, ...inEnglish(content) });
    return toComment(post, comment, person);
  });

  const COMMENT = `${V3}/:id/comments/:commentId`;
  // The comment is looked up within its post, so both ids in the path have to fit together.
  const commentOf = ({ params }: ApiRequest) =>
    rooms.commentById(rooms.byId(params.id), params.commentId);

  routes.delete(COMMENT, (request) => {
    const comment = commentOf(request);
    // The member's comments have no authorId, so they match no fan and cannot be deleted here.
    if (comment.authorId !== request.person.id) throw new ApiError(403, 'FORBIDDEN');
    // Marked, not taken out: the comment keeps its id and its replies, and its record carries
    // isDeleted.
    comment.isDeleted = true;
  });

  routes.post(`${COMMENT}/reports`, (request): { isBlinded: boolean } => {
    const comment = commentOf(request);
    // The checks run in order: a deleted comment is not found, a second report by the same fan is
    // a conflict, and neither the member's comments nor one's own can be reported.
    const { reportedBy, authorId, isDeleted } = comment;
    if (isDeleted) throw new ApiError(404, 'NOT_FOUND');
    if (reportedBy.has(request.person.id)) throw new ApiError(409, 'ALREADY_REPORTED');
    if (authorId === undefined || authorId === request.person.id) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    reportedBy.add(request.person.id);
    // Asked after the report is added, so the answer already takes this one into account.
    return { isBlinded: rooms.isBlinded(comment) };
  });

  const translated = (request: ApiRequest, { text }: Written) => ({
    translatedContent: textFor(request, text),
  });
  routes.get(`${V3}/:id/translated-contents`, (request) =>
    translated(request, rooms.byId(request.params.id)),
  );
  routes.get(`${COMMENT}/translated-contents`, (request) => {
    const comment = commentOf(request);
    // Without this, the translation would give away a text that toComment leaves empty.
    if (!rooms.isReadable(comment)) throw new ApiError(404, 'NOT_FOUND');
    return translated(request, comment);
  });
  routes.get(`${COMMENT}/replies/:replyId/translated-contents`, (request) => {
    // Ids in the path are strings, hence Number; what is not a number becomes NaN, equals no id
    // and ends as not found.
    const reply = commentOf(request).replies.find(
      ({ id }) => id === Number(request.params.replyId),
    );
    if (!reply) throw new ApiError(404, 'NOT_FOUND');
    return translated(request, reply);
  });

  routes.post('/sandbox/room-comments', ({ body }) => {
    const { postId, as, content, replyTo } = body as unknown as CommentControl;
    const post = postId === undefined ? rooms.of('vellora')[0]! : rooms.byId(postId);
    // An answer always comes from the member, so "as" is not looked at here.
    if (replyTo !== undefined) {
      return rooms.reply(rooms.commentById(post, replyTo), inEnglish(content));
    }
    const author = as === undefined ? undefined : people.byEmail(as);
    // An unknown address has to stop here: with no author the comment would be written as the
    // member's.
    if (as !== undefined && !author) throw new ApiError(404, 'USER_NOT_FOUND');
    return { id: rooms.say(post, { authorId: author?.id, ...inEnglish(content) }).id };
  });
};
export default roomPosts;
