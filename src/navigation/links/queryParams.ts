import type { ScreenPath } from './vocabulary';

/**
 * From a parameter's value in the link to the name and value that the route receives. Without a
 * value the route does not get the parameter; with one that its screen cannot use, the rule throws.
 */
type ParamRule = (value: string | undefined) => readonly [name: string, value: string | undefined];

export interface QueryParamsEntry {
  /** By their names in the link, in the order in which they are passed on. */
  params: Record<string, ParamRule>;
  /** The navigation path to take when a rule throws. */
  fallback?: string | ((failure: unknown) => string);
}

export class UnusableParam extends Error {
  constructor(
    name: string,
    readonly value: string | undefined,
  ) {
    super(`The link parameter for "${name}" is missing or cannot be used.`);
  }
}

const optional =
  (name: string): ParamRule =>
  (value) => [name, value];

const withDefault =
  (name: string, defaultValue: string): ParamRule =>
  (value) => [name, value || defaultValue];

const required =
  (name: string): ParamRule =>
  (value) => {
    if (!value) throw new UnusableParam(name, value);
    return [name, value];
  };

/** The activity page "badge" has a screen of its own. */
const BADGE_PAGE = 'badge';

const activityPage: ParamRule = (value) => {
  if (value === BADGE_PAGE) throw new UnusableParam('pathname', value);
  return ['pathname', value];
};

const badgesInsteadOfPage = (failure: unknown) =>
  failure instanceof UnusableParam && failure.value === BADGE_PAGE ? '/activity/badge' : '/';

const noParams: QueryParamsEntry = { params: {} };

/** What a link may tell its screen. Other parameters don't reach it, so every path has to be here. */
const entries: { readonly [Path in ScreenPath]: QueryParamsEntry } = {
  news: { params: { showAttendanceDialog: optional('showAttendanceDialog') } },
  'news/exclusive': noParams,
  'news/feeds': noParams,
  'news/feeds/detail': {
    params: {
      feedId: withDefault('feedId', 'undefined'),
      imageIndex: withDefault('imageIndex', '0'),
    },
  },
  start: { params: { type: optional('type') } },
  grid: noParams,
  'grid/detail': {
    params: {
      season: optional('season'),
      editionId: optional('editionId'),
      initialMember: withDefault('initialMember', 'undefined'),
    },
  },
  'quest/sns-follow': noParams,
  solvane: noParams,
  'solvane/detail': { params: { solvaneId: withDefault('solvaneId', '0') } },
  mimora: noParams,
  'mimora/today': noParams,
  'mimora/archive': noParams,
  'mimora/my': noParams,
  'mimora/feed': {
    params: {
      id: withDefault('id', '0'),
      from: withDefault('from', 'deeplink'),
      type: optional('type'),
      archiveNo: optional('archiveNo'),
    },
  },
  collect: noParams,
  'collect/vossel': noParams,
  'collect/vossel/spin': noParams,
  'collect/melodex': noParams,
  'collect/detail': { params: { vosselTokenId: withDefault('tokenId', '0') } },
  'proofshots/camera': noParams,
  shop: { params: { productId: withDefault('productId', '-1') } },
  activity: noParams,
  'activity/detail': { params: { pathname: activityPage }, fallback: badgesInsteadOfPage },
  'activity/badge': noParams,
  'activity/badge/detail': { params: { id: required('id') }, fallback: '/activity/badge' },
  my: noParams,
  'my/twitter-hot-post': noParams,
  'ticket-login': { params: { t: withDefault('t', '-1') } },
  live: noParams,
  'live/membership': noParams,
  'live/membership/promotion': { params: { type: optional('type') } },
  'live/live-viewer': { params: { liveSessionId: required('liveSessionId') }, fallback: '/live' },
  'live/video-viewer': { params: { liveVideoId: required('videoId') }, fallback: '/live' },
  'live/artist-channel': { params: { channelId: required('channelId') }, fallback: '/live' },
  'live/post-detail': { params: { postId: required('postId') }, fallback: '/live' },
  'offline-event-list': noParams,
  notice: { params: { id: required('id') }, fallback: '/my' },
};

export const QueryParamsMap: ReadonlyMap<string, QueryParamsEntry> = new Map(
  Object.entries(entries),
);
