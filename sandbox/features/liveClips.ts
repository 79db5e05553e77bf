/*
 * Serves replays of broadcasts and the comments under them. The comments live in one array for all
 * replays, filled at set-up and changed in place by posting, deleting, liking and reporting.
 * Visibility and like counts are computed from the sets of people on each comment, so no separate
 * totals have to be kept in step. Routes on a single comment go through requireComment, which
 * treats a hidden one as absent.
 */
import type { LiveClip, LiveClipComment } from '@/domain/liveClips';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { DAY } from '../world/clock';
import { chatIdOf } from '../world/liveCalls';
import { hasJoined, memberOf } from '../world/liveSessions';
import type { Person } from '../world/people';
import { writeFirstComments, type ReplayComment } from '../world/seed/replayComments';
import { replays, type Replay } from '../world/seed/replays';

const V3 = '/bff/v3/live-clips';
/**
 * Measured by string length, where many emoji count as two or more.
 */
const LONGEST_COMMENT = 500;

/** Replays of broadcasts, and what fans write about them. */
const liveClips: Feature = ({ world, routes, url }) => {
  const comments = writeFirstComments(world.people, world.clock);

  // Ids from the path are text and are compared as numbers; one that is not a number matches no
  // replay.
  const requireReplay = (id: string | undefined): Replay => {
    const replay = replays.find((one) => one.id === Number(id));
    if (!replay) throw new ApiError(404, 'NOT_FOUND');
    return replay;
  };

  routes.get(`${V3}/:id`, (request): LiveClip => {
    const replay = requireReplay(request.params.id);
    const { member } = memberOf(replay);
    return {
      id: replay.id,
      title: textFor(request, replay.title),
      videoUrl: url + replay.video,
      thumbnailImageUrl: url + replay.thumbnail,
      activeAt: world.clock.iso(-replay.daysAgo * DAY),
      accessType: replay.accessType,
      showComments: replay.hasChat,
      liveSessionId: replay.liveSessionId,
      chatChannelId: replay.hasChat ? chatIdOf({ id: replay.liveSessionId }) : '',
      channel: {
        id: member.id,
        name: member.name,
        isConnected: hasJoined(request.person, replay),
        profileImageUrl: url + member.profileImage,
      },
    };
  });

  // With hiddenFrom at 3, two reports leave a comment visible and the third hides it from
  // everybody, its author included.
  const isShown = ({ reportedBy, hiddenFrom }: ReplayComment) => reportedBy.size < hiddenFrom;
  // Likes given here are added to a starting number: 12 others and 2 people in the set make 14.
  const likesOf = ({ otherLikes, likedBy }: ReplayComment) => otherLikes + likedBy.size;

  const toRecord = (comment: ReplayComment, person: Person): LiveClipComment => {
    // The author may be unknown; nickname and picture are then sent as empty text rather than left
    // out.
    const author = world.people.byId(comment.authorId);
    // The replay leads to the artist, because people have a separate profile picture for each
    // artist.
    const { artist } = memberOf(requireReplay(String(comment.replayId)));
    const picture = author?.profileImages[artist.id];
    return {
      id: comment.id,
      userId: comment.authorId,
      nickname: author?.nickname ?? '',
      profileImageUrl: picture ? url + picture : '',
      comment: comment.text,
      timeMarker: comment.timeMarker,
      createdAt: comment.createdAt,
      likeCount: likesOf(comment),
      isLikedByMe: comment.likedBy.has(person.id),
      isAuthor: comment.authorId === person.id,
    };
  };

  routes.get(`${V3}/:id/comments`, ({ params, query, person }): LiveClipComment[] => {
    const { id } = requireReplay(params.id);
    const skip = Number(query.get('skip') ?? 0);
    const byLikes = query.get('order') === 'likeCount';
    // Hidden comments are removed before paging, so they leave no gaps in a page. If likes are not
    // asked for, or are equal, the comparison falls through to the id, higher ids first: with
    // likes 5, 5 and 2 on ids 7, 9 and 8 the order is 9, 7, 8.
    return comments
      .filter((comment) => comment.replayId === id && isShown(comment))
      .sort((one, other) => (byLikes && likesOf(other) - likesOf(one)) || other.id - one.id)
      .slice(skip, skip + Number(query.get('take') ?? 30))
      .map((comment) => toRecord(comment, person));
  });

  routes.post(`${V3}/:id/comments`, ({ params, body, person }): LiveClipComment => {
    const replay = requireReplay(params.id);
    const { comment: text, timeMarker } = body;
    // Blank text is refused, but what is accepted keeps its outer spaces and is measured with
    // them.
    const isText = typeof text === 'string' && text.trim() && text.length <= LONGEST_COMMENT;
    // Zero is allowed, for a comment at the very start; fractions and numbers sent as text are
    // not.
    const isSecond = Number.isInteger(timeMarker) && Number(timeMarker) >= 0;
    if (!isText || !isSecond) throw new ApiError(400, 'VALIDATION_ERROR');
    // Reading has no such condition: the comment route above answers for a 'connected' replay
    // without asking whether the person has joined.
    if (replay.accessType === 'connected' && !hasJoined(person, replay)) {
      throw new ApiError(403, 'FORBIDDEN');
    }
    // The id is one above the highest in the whole array, across replays, as the comment routes
    // find a comment without naming its replay.
    const comment: ReplayComment = {
      id: 1 + Math.max(...comments.map(({ id }) => id)),
      replayId: replay.id,
      authorId: person.id,
      text,
      timeMarker: Number(timeMarker),
      createdAt: world.clock.iso(),
      otherLikes: 0,
      likedBy: new Set(),
      reportedBy: new Set(),
      hiddenFrom: 3,
    };
    comments.push(comment);
    return toRecord(comment, person);
  });

  const requireComment = (id: string | undefined): ReplayComment => {
    const comment = comments.find((one) => one.id === Number(id));
    if (!comment || !isShown(comment)) throw new ApiError(404, 'NOT_FOUND');
    return comment;
  };

  routes.delete(`${V3}/comments/:id`, ({ params, person }) => {
    const comment = requireComment(params.id);
    // Checked after the lookup, so a hidden comment gives a 404 even to its author.
    if (comment.authorId !== person.id) throw new ApiError(403, 'FORBIDDEN');
    comments.splice(comments.indexOf(comment), 1);
  });

  routes.post(`${V3}/comments/:id/like`, ({ params, person, body }) => {
    const { likedBy } = requireComment(params.id);
    if (typeof body.isLike !== 'boolean') throw new ApiError(400, 'VALIDATION_ERROR');
    // Sets make this repeatable: liking twice counts once, and taking back a like that was not
    // given changes nothing.
    if (body.isLike) likedBy.add(person.id);
    else likedBy.delete(person.id);
  });

  routes.post(`${V3}/comments/:id/report`, ({ params, person }): { isBlinded: boolean } => {
    const comment = requireComment(params.id);
    // One report per person, so it takes different people to reach the number at which a comment
    // is hidden.
    if (comment.reportedBy.has(person.id)) {
      throw new ApiError(400, 'BAD_REQUEST', 'Already reported this comment');
    }
    comment.reportedBy.add(person.id);
    // Evaluated after the report was added, so the person whose report tips the balance learns of
    // it.
    return { isBlinded: !isShown(comment) };
  });
};
export default liveClips;
