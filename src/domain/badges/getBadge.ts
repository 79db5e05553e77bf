import { getHttpClient, getLanguageHeader, tavioHttpClient } from '@/core/api';
import type {
  BadgeDetail,
  BadgeFilters,
  BadgeListParams,
  BadgeListRes,
  PinnedBadge,
} from './records';

type Id = string | number;

const V4 = '/bff/v4/badges';
/** Ids come from links too, and must not lead to another address. */
const badgePath = (id: Id) => `${V4}/${encodeURIComponent(id)}`;

/** The server's operations on main badges. */
export const getBadge = () => ({
  badgeControllerGetPinnedBadge: (
    params: { userId: number; artistId: string },
    headers?: Record<string, string>,
  ) =>
    tavioHttpClient<PinnedBadge>({ method: 'GET', url: '/bff/v4/pinned-badges', params, headers }),
  /** How many main badges the signed-in user has. */
  badgeControllerGetPinnedBadgeCount: (params: { artistId: string }) =>
    tavioHttpClient<{ count: number }>({
      method: 'GET',
      url: '/bff/v4/pinned-badges/count',
      params,
    }),
  badgeControllerUpdatePinBadge: (badgeId: Id, body: { isPinned: boolean }) =>
    tavioHttpClient({
      method: 'POST',
      url: `/bff/v3/badges/${encodeURIComponent(badgeId)}/pin`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
});

const get = <Body>(path: string, params?: object) =>
  getHttpClient().get<Body>(path, { params, headers: getLanguageHeader() });

/** The signed-in user's badges, in the language of the app. */
export const badgeApi = {
  getBadgeList: (params: BadgeListParams) => get<BadgeListRes>(V4, params),
  getBadgeDetailByBadgeId: (badgeId: Id) => get<BadgeDetail>(badgePath(badgeId)),
  getBadgeFilterList: () => get<BadgeFilters>('/bff/v4/badge-filters'),
  /** The picture to save or share. `grantedAt` stands on it as it is. */
  getBadgeImage: ({ badgeId, grantedAt }: { badgeId: Id; grantedAt: string }) =>
    get<{ image: string }>(`${badgePath(badgeId)}/image`, { grantedAt }),
};
