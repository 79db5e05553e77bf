import type { Badge, BadgeDetail, BadgeFilters, BadgeListRes, PinnedBadge } from '@/domain/badges';
import { badgeKeepsake } from '../assets/badgeKeepsake';
import { badgePicture } from '../assets/badgePictures';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import type { OwnBadge } from '../world/badges';
import { badgeCategories, badgeTitles, badgeTypes } from '../world/seed/badges';
import { requireShown } from '../world/visibility';

const V4 = '/bff/v4/badges';
const PINNED = '/bff/v4/pinned-badges';
const PAGE = 20;

/** What fans have been given, and which badge they show first. */
const badges: Feature = ({ world, routes, url }) => {
  const lookOf = (request: ApiRequest, { design }: OwnBadge) => ({
    title: textFor(request, design.title),
    image: url + badgePicture(design.picture),
    badgeCategory: design.category,
    season: design.season,
  });
  const toRecord = (request: ApiRequest, badge: OwnBadge): Badge => ({
    id: badge.id,
    ...lookOf(request, badge),
    badgeType: badge.design.type,
    grantedAt: badge.grantedAt,
    pinnedAt: badge.pinnedAt,
  });

  /** Without a main badge, the latest. */
  routes.get(PINNED, (request): PinnedBadge => {
    const { person, artist } = requireShown(world, request, 'badge');
    const all = world.badges.of(person, artist.id);
    const shown = all.find(({ pinnedAt }) => pinnedAt) ?? all[0];
    return { ...(shown && lookOf(request, shown)), totalCount: all.length };
  });
  routes.get(`${PINNED}/count`, ({ person, query }) => {
    const all = world.badges.of(person, requireArtist(query.get('artistId')).id);
    return { count: all.filter(({ pinnedAt }) => pinnedAt).length };
  });
  routes.post('/bff/v3/badges/:id/pin', ({ person, params, body }) =>
    world.badges.pin(world.badges.byId(person, params.id), body.isPinned === true),
  );

  routes.get('/bff/v4/badge-filters', (request): BadgeFilters => ({
    category: badgeCategories.map(({ name, subCategory }) => ({
      name,
      subCategory: subCategory.map(({ key, value }) => ({ key, value: textFor(request, value) })),
    })),
    type: badgeTypes,
  }));
  routes.get(V4, (request): BadgeListRes => {
    const { person, query } = request;
    const all = world.badges.of(person, requireArtist(query.get('artistId')).id);
    const [category, subCategory] = [query.get('badgeCategory'), query.get('badgeSubCategory')];
    const wanted = all.filter(
      ({ design }) =>
        (!category || design.category === category) &&
        (!subCategory || design.subCategory === subCategory),
    );
    const skip = Number(query.get('skip') ?? 0);
    const take = Number(query.get('take') ?? PAGE);
    return {
      items: wanted.slice(skip, skip + take).map((badge) => toRecord(request, badge)),
      totalCount: all.length,
      filteredCount: wanted.length,
    };
  });
  routes.get(`${V4}/:id`, (request): BadgeDetail => {
    const badge = world.badges.byId(request.person, request.params.id);
    return { ...toRecord(request, badge), acquiredUserCount: badge.design.holders };
  });

  /** With the date as the fan's phone writes it. */
  routes.get(`${V4}/:id/image`, (request) => {
    const { design } = world.badges.byId(request.person, request.params.id);
    const date = request.query.get('grantedAt') ?? '';
    if (!/^\d{4}\.\d\d\.\d\d$/.test(date)) throw new ApiError(400, 'VALIDATION_ERROR');
    const title = badgeTitles.indexOf(textFor(request, design.title));
    const picture = badgeKeepsake({ picture: design.picture, title, date });
    return { image: `data:image/png;base64,${picture.toString('base64')}` };
  });
};
export default badges;
