/*
 * Serves the photo posts of fans: today's feed, the fan's own posts, the best, the archive and the
 * tags, and it takes uploads, likes, reports and deletions. Posts live in world.photoFeed, and the
 * writing routes change them there in place. The cursor lists share pageAround, each with the
 * comparison its cursor needs. Answers with posts pass through toRecord, which fits a post to the
 * person asking. Time comes from the sandbox clock, so moving that clock makes posts expire.
 */
import type {
  GetArchivedMimorasRes,
  GetMimorasRes,
  GetMimoraTagsRes,
  GetTopMimorasRes,
  MimoraArchiveStatus,
  MimoraTagFilter,
  PostRecord,
} from '@/domain/photoFeed/records';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { readForm } from '../http/form';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';
import { pageAround, pageAsked } from '../world/pageAround';
import type { Person } from '../world/people';
import { likesOf, type FanPost } from '../world/photoFeed';
import { photoGroups, photoSources, photoTags, type PhotoTag } from '../world/seed/photoTags';

const V3 = '/bff/v3/mimoras';
/**
 * That is 16,777,216 bytes. A photo of exactly this size still passes, since only a larger one is
 * refused.
 */
const LARGEST_PHOTO = 16 * 1024 * 1024;
/** Followers who are not in the sandbox. */
const OTHER_FOLLOWERS: Record<string, number> = { vellora: 48_193, ondrel: 21_460, pyxane: 9_874 };

const byId = (one: { id: number }, other: { id: number }) => one.id - other.id;
/**
 * Equal likes are settled by the id, so no two posts compare as equal and a cursor has one
 * definite place. Of two posts with 100 likes, id 7 sorts before id 9.
 */
const byLikes = (one: FanPost, other: FanPost) => likesOf(one) - likesOf(other) || byId(one, other);

/**
 * Reads a repeated parameter whose name ends in brackets:
 * artistMemberIds[]=11&artistMemberIds[]=13 gives [11, 13]. Without the parameter the list is
 * empty.
 */
const numbersIn = (query: URLSearchParams, name: string) => query.getAll(`${name}[]`).map(Number);

/** Photos by fans. */
const photoFeed: Feature = ({ world, routes, url }) => {
  const { people, clock, uploads } = world;
  const feed = world.photoFeed;

  // The same post gives different records to different people: the like and report flags depend on
  // who asks. The owner must exist in people, as the nickname is read without a check.
  const toRecord = (post: FanPost, person: Person): PostRecord => {
    const artist = requireArtist(post.artistId);
    const large = url + post.image.large;
    return {
      id: post.id,
      // The archive shows it as wide as the screen.
      image: { thumbnail: post.archiveNo ? large : url + post.image.thumbnail, large },
      artist: { title: artist.title, profileImage: url + artist.primaryImage },
      artistMembers: artist.members
        .filter(({ id }) => post.memberIds.includes(id))
        .map(({ name, profileImage }) => ({ name, profileImage: url + profileImage })),
      owner: { id: post.ownerId, nickname: people.byId(post.ownerId)!.nickname },
      totalLikeCount: likesOf(post),
      isLikedPost: post.likedBy.has(person.id),
      isBlinded: post.isBlinded,
      isReportedPost: post.reportedBy.has(person.id),
      isExpired: feed.isExpired(post),
      isArchived: Boolean(post.archiveNo),
      createdAt: new Date(post.createdAt).toISOString(),
    };
  };

  routes.get(V3, ({ person, query }): GetMimorasRes => {
    // An empty list means no filter. Otherwise one shared member is enough, and the tag must be
    // among those asked for; a post has to pass both.
    const members = numbersIn(query, 'artistMemberIds');
    const tags = numbersIn(query, 'inTagIds');
    const posts = feed
      .today(requireArtist(query.get('artistId')).id)
      .filter(({ memberIds }) => !members.length || memberIds.some((id) => members.includes(id)))
      .filter(({ tagId }) => !tags.length || tags.includes(tagId));
    // The cursor is looked up in the feed and not in the filtered posts. So a post that has been
    // deleted, or that the filters leave out, can still mark where the page begins.
    return pageAround(posts, {
      ...pageAsked(query, 'includeFromPost'),
      compare: query.get('sortBy') === 'like' ? byLikes : byId,
      cursor: feed.find(query.get('fromPostId')),
    }).map((post) => toRecord(post, person));
  });

  routes.get(`${V3}/owned`, ({ person, query }): GetMimorasRes =>
    pageAround(feed.owned(person, requireArtist(query.get('artistId')).id), {
      ...pageAsked(query, 'includeFromPost'),
      compare: byId,
      cursor: feed.find(query.get('fromPostId')),
    }).map((post) => toRecord(post, person)),
  );

  routes.get(`${V3}/top`, ({ person, query }): GetTopMimorasRes =>
    feed
      .best(requireArtist(query.get('artistId')).id)
      .map((post, index) => ({ post: toRecord(post, person), rank: index + 1 })),
  );

  routes.get(`${V3}/archived`, ({ person, query }): GetArchivedMimorasRes => {
    const posts = feed.archived(requireArtist(query.get('artistId')).id);
    const from = query.get('fromArchiveNo');
    // Archive pages are placed by archive number and not by post id. Wrapping each post with its
    // number lets a bare number be the cursor: fromArchiveNo=1021 needs no post behind it. The
    // rows returned must come from the list, since the cursor has no post to turn into a record.
    return pageAround<{ archiveNo: number; post?: FanPost }>(
      posts.map((post) => ({ archiveNo: post.archiveNo, post })),
      {
        ...pageAsked(query, 'includeFromArchive'),
        compare: (one, other) => one.archiveNo - other.archiveNo,
        cursor: from === null ? undefined : { archiveNo: Number(from) },
      },
    ).map(({ archiveNo, post }) => ({ archiveNo, post: toRecord(post!, person) }));
  });

  routes.get(`${V3}/archived/:artistId/status`, ({ params }): MimoraArchiveStatus => {
    const artist = requireArtist(params.artistId);
    const archived = feed.archived(artist.id);
    // Following is keyed by artist id, hence the check for a key. Two such people following
    // vellora give 48,193 + 2 = 48,195.
    const followers = people.all.filter(({ following }) => artist.id in following);
    // Posts archived earlier exist only as a number, which goes into postCount; likes are summed
    // over the posts at hand.
    return {
      postCount: (feed.archivedBefore[artist.id] ?? 0) + archived.length,
      likeCount: archived.reduce((sum, post) => sum + likesOf(post), 0),
      followerCount: (OTHER_FOLLOWERS[artist.id] ?? 0) + followers.length,
      fandomName: artist.fandomName,
    };
  });

  routes.get(`${V3}/tags`, (request): GetMimoraTagsRes => {
    // Sources and their tags both pass through here, so a child has the same shape as its parent.
    // The id doubles as the display order.
    const tagOf = ({ id, name, aliasKey }: Pick<PhotoTag, 'id' | 'name' | 'aliasKey'>) => ({
      id,
      content: textFor(request, name),
      aliasKey,
      displayOrder: id,
    });
    // The app sorts them.
    return photoSources.toReversed().map((source) => ({
      tag: tagOf(source),
      children: source.tags.map((tag) => ({ tag: tagOf(tag) })),
    }));
  });

  // Every group is listed, even one that no tag belongs to; its tags are then empty.
  routes.get(`${V3}/tags/filter`, (request): MimoraTagFilter[] =>
    photoGroups.map(({ key, name }) => ({
      content: textFor(request, name),
      filterGroup: key,
      tags: photoTags
        .filter(({ group }) => group === key)
        .map(({ id, isSelfMade }) => ({ id, isCreatedByMySelf: isSelfMade })),
    })),
  );

  // This pattern would also fit fixed paths such as /owned, /top and /tags, which are registered
  // before it.
  routes.get(`${V3}/:id`, ({ params, person }) => toRecord(feed.byId(params.id), person));

  routes.delete(`${V3}/:id`, ({ params, person }) => {
    const post = feed.byId(params.id);
    if (post.ownerId !== person.id) throw new ApiError(403, 'FORBIDDEN');
    // The post is only marked, so its id can go on serving as a cursor for pages around it.
    post.isDeleted = true;
  });

  routes.post(`${V3}/:id/like`, ({ params, person }) => {
    // likedBy is a set of person ids: a second like by the same person changes nothing.
    feed.byId(params.id).likedBy.add(person.id);
  });
  routes.delete(`${V3}/:id/like`, ({ params, person }) => {
    feed.byId(params.id).likedBy.delete(person.id);
  });

  routes.post(`${V3}/:id/report`, ({ params, person, body }) => {
    const post = feed.byId(params.id);
    // The type may come as a number or as text, since '3' is converted before the comparison.
    const isKnown = [1, 2, 3, 4, 5].includes(Number(body.reportTypeId));
    // Fans can't report their own posts, and the reason must be text, though it may be empty.
    if (!isKnown || typeof body.reason !== 'string' || post.ownerId === person.id) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    // The second report by the same person gets a 409, but only when it is valid in itself; the
    // check above comes first.
    if (post.reportedBy.has(person.id)) throw new ApiError(409, 'ALREADY_REPORTED');
    post.reportedBy.add(person.id);
  });

  routes.post(`${V3}/post`, async (request) => {
    const { texts, files } = await readForm(request);
    const artist = requireArtist(texts.artistId?.[0]);
    // Each form field holds a list of values, so a repeated artistMemberIds gives several ids and
    // a missing one gives none.
    const memberIds = (texts.artistMemberIds ?? []).map(Number);
    // A missing tag becomes NaN, which matches no known tag and is refused below.
    const tagId = Number(texts.tagId?.[0]);
    const { file } = files;
    // With no members named this is true, so a photo may be posted without any.
    const isOfArtist = memberIds.every((id) => artist.members.some((member) => member.id === id));
    // A missing file fails the first condition too, so the lines after this check can rely on the
    // file being there.
    if (
      !file?.type.startsWith('image/') ||
      !isOfArtist ||
      !photoTags.some(({ id }) => id === tagId)
    ) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    if (file.content.length > LARGEST_PHOTO) throw new ApiError(413, 'FILE_TOO_LARGE');
    // It would tell every fan where and with which phone the photo was taken.
    if (file.content.includes('Exif\0\0')) throw new ApiError(400, 'VALIDATION_ERROR');
    // The file is stored only once every check has passed, so a refused photo leaves nothing in
    // uploads. The one stored picture serves as both thumbnail and large image.
    const address = uploads.add(file);
    const post = feed.add({
      artistId: artist.id,
      ownerId: request.person.id,
      memberIds,
      tagId,
      image: { thumbnail: address, large: address },
      createdAt: clock.now(),
    });
    return toRecord(post, request.person);
  });
};
export default photoFeed;
