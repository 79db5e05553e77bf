/*
 * Serves the posts of an artist as a page or one by one, and takes likes for them. All routes work
 * on one list of posts made at setup. A like changes the likedBy set of a post in place, so the
 * next page or detail shows it. Both reading routes build their answers with toRecord, which keeps
 * the two in the same shape.
 */
import type { IFeedItem, NewsFeedPage } from '@/domain/news';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { createFeed, type FeedPost } from '../world/seed/feed';
import type { Person } from '../world/people';

const FEED = '/bff/v3/news/feed';

/** What the artists tell their fans. */
const news: Feature = ({ world, routes, url }) => {
  const posts = createFeed(world.clock);

  // Likes have two sources: a fixed number from elsewhere and the people of the sandbox. With
  // otherLikes at 120 and two people in likedBy, the total is 122.
  const toRecord = (post: FeedPost, person: Person): IFeedItem => {
    const artist = requireArtist(post.artistId);
    return {
      data: {
        id: post.id,
        artist: artist.title,
        body: post.body,
        createdAt: post.createdAt,
        url: post.url,
        totalLikeCount: post.otherLikes + post.likedBy.size,
      },
      artist: { logoImageUrl: url + artist.logoImage },
      images: post.images.map(({ thumbnail, original }) => ({
        thumbnail: url + thumbnail,
        original: url + original,
      })),
      isLiked: post.likedBy.has(person.id),
    };
  };

  routes.get(FEED, ({ person, query }): NewsFeedPage => {
    const artist = requireArtist(query.get('artistId'));
    const size = Number(query.get('size') ?? 30);
    // Pages count from 1, and anything lower is read as 1. For page=3 and size=30 the start is (3
    // - 1) * 30 = 60, so the slice covers 60 to 89.
    const start = (Math.max(1, Number(query.get('page') ?? 1)) - 1) * size;
    const all = posts.filter(({ artistId }) => artistId === artist.id);
    return {
      count: all.length,
      sets: all.slice(start, start + size).map((post) => toRecord(post, person)),
    };
  });

  const requirePost = (id: string | undefined): FeedPost => {
    // A missing or non-numeric id becomes NaN, which equals no id, and so ends in the 404 as well.
    const post = posts.find((one) => one.id === Number(id));
    if (!post) throw new ApiError(404, 'NOT_FOUND');
    return post;
  };

  routes.get(`${FEED}/:id`, ({ params, person }) => toRecord(requirePost(params.id), person));

  routes.post(`${FEED}/:id/like`, ({ params, person, body }) => {
    const post = requirePost(params.id);
    if (typeof body.isLike !== 'boolean') throw new ApiError(400, 'VALIDATION_ERROR');
    // The body names the wanted state and does not toggle it, so sending the same like twice
    // counts once.
    if (body.isLike) post.likedBy.add(person.id);
    else post.likedBy.delete(person.id);
  });
};

export default news;
