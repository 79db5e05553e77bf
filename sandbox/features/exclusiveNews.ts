/*
 * Serves an artist's exclusive contents in slices of a list that is created once at set-up.
 */
import type { ExclusivePage } from '@/domain/news';
import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { createExclusives } from '../world/seed/exclusiveNews';

/** Films and pages for an artist's fans alone. */
const exclusiveNews: Feature = ({ world, routes, url }) => {
  const contents = createExclusives(world.clock, url);

  routes.get('/bff/v3/news/exclusive', ({ query }): ExclusivePage => {
    const { id } = requireArtist(query.get('artistId'));
    const all = contents[id] ?? [];
    const start = Number(query.get('startAfter') ?? 0);
    // The cursor is a plain offset: of 70 entries at 30 a time, the first answer names 30, the
    // second 60, and the third names none.
    const end = start + Number(query.get('limit') ?? 30);
    return {
      results: all.slice(start, end),
      ...(end < all.length && { nextStartAfter: end }),
    };
  });
};

export default exclusiveNews;
