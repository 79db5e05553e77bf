/*
 * Lists the notices of an artist page by page and serves a single one in full. Both routes read
 * one list made at setup and translate its texts for each request. The list leaves out the content
 * and the pictures, which only the detail carries.
 */
import type { Notice, NoticeDetail } from '@/domain/notices';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';
import { createNotices } from '../world/seed/notices';

const NOTICES = '/bff/v3/notices';

/** What is announced to an artist's fans. */
const notices: Feature = ({ world, routes, url }) => {
  const all = createNotices(world.clock);

  routes.get(NOTICES, (request): { result: Notice[] } => {
    const artist = requireArtist(request.query.get('artistId'));
    // Skip and take count within the notices of this artist. With skip=10 and no take, the slice
    // holds places 10 to 19; past the end it is empty.
    const skip = Number(request.query.get('skip') ?? 0);
    const take = Number(request.query.get('take') ?? 10);
    const page = all.filter(({ artistId }) => artistId === artist.id).slice(skip, skip + take);
    return {
      result: page.map(({ id, activeAt, category, title }) => ({
        id,
        activeAt,
        category: textFor(request, category),
        title: textFor(request, title),
      })),
    };
  });

  routes.get(`${NOTICES}/:id`, (request): { result: NoticeDetail } => {
    // The search goes through the notices of all artists, since the path names none. The id
    // arrives as text and must become a number before the strict comparison.
    const notice = all.find(({ id }) => id === Number(request.params.id));
    if (!notice) throw new ApiError(404, 'NOT_FOUND');
    return {
      result: {
        title: textFor(request, notice.title),
        category: textFor(request, notice.category),
        activeAt: notice.activeAt,
        content: textFor(request, notice.content),
        imageUrlList: notice.images.map((path) => url + path),
      },
    };
  });
};

export default notices;
